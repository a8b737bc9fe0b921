import { useEffect, useState } from 'react';
import { camelCase, parse, SvgAst } from 'react-native-svg';
import type { Middleware, XmlAST } from 'react-native-svg';

type SvgPictureProps = { uri: string; height: number };

const shapesIn = (shape: XmlAST): XmlAST[] => [
  shape,
  ...shape.children.flatMap((child) => (typeof child === 'string' ? [] : shapesIn(child))),
];

const propsOf = (declarations: string) =>
  Object.fromEntries(
    [...declarations.matchAll(/([\w-]+)\s*:\s*([^;]+)/g)].map(([, name = '', value = '']) => [
      camelCase(name),
      value.trim(),
    ]),
  );

/**
 * Drawing programs give colours to classes, in a `<style>` that the package passes over: ".a, .b { fill: red }".
 * What it has for that would make the phones' code a twentieth larger.
 */
const withClasses: Middleware = (drawing) => {
  const shapes = shapesIn(drawing);
  const sheets = shapes.filter(({ tag }) => tag === 'style').flatMap(({ children }) => children);
  const rules = [...sheets.join('').matchAll(/([^{}]+){([^{}]*)}/g)].map(
    ([, selectors = '', declarations = '']) => ({
      classes: new Set<string>(selectors.match(/(?<=\.)[\w-]+/g)),
      given: propsOf(declarations),
    }),
  );
  for (const { props } of shapes) {
    const own = String(props.class).split(/\s+/);
    for (const { classes, given } of rules)
      if (own.some((name) => classes.has(name))) Object.assign(props, given, props.style);
  }
  return drawing;
};

const loadDrawing = async (uri: string) => {
  const answer = await fetch(uri);
  const ast = answer.ok ? parse(await answer.text(), withClasses) : null;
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
