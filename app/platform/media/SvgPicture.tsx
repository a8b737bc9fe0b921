import { useEffect, useState } from 'react';
import { parse, SvgAst } from 'react-native-svg';

type SvgPictureProps = { uri: string; height: number };

const loadDrawing = async (uri: string) => {
  const answer = await fetch(uri);
  const ast = answer.ok ? parse(await answer.text()) : null;
  if (!ast) return undefined;
  const { width, height } = ast.props;
  // Without a view box a drawing keeps its size, whatever room it is given.
  const viewBox = String(
    ast.props.viewBox ?? `0 0 ${parseFloat(String(width))} ${parseFloat(String(height))}`,
  );
  const [, , boxWidth, boxHeight] = viewBox
    .trim()
    .split(/[\s,]+/)
    .map(Number);
  return boxWidth && boxHeight ? { ast, viewBox, proportion: boxWidth / boxHeight } : undefined;
};

/** A logo from an address, as wide as its height makes it. One that cannot be had takes no room. */
export const SvgPicture = ({ uri, height }: SvgPictureProps) => {
  const [drawing, setDrawing] = useState<Awaited<ReturnType<typeof loadDrawing>>>();
  useEffect(() => {
    let isWanted = true;
    void loadDrawing(uri)
      .catch(() => undefined)
      .then((loaded) => isWanted && setDrawing(loaded));
    return () => {
      isWanted = false;
    };
  }, [uri]);

  if (!drawing) return null;
  const { ast, viewBox, proportion } = drawing;
  return <SvgAst ast={ast} override={{ viewBox, height, width: height * proportion }} />;
};
