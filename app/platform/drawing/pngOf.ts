import { Platform } from 'react-native';
import type Svg from 'react-native-svg';

type Drawing = {
  width: number;
  height: number;
  backgroundColor: string;
  /** The data address of a picture that lies under the strokes; "" for none. */
  ground: string;
  /** Path data, one for each stroke. */
  strokes: readonly string[];
  ink: { color: string; width: number };
};

/** The drawing as the data address of a PNG. A phone takes it from the view that shows it. */
export const pngOf = ({ width, height }: Drawing, view: Svg | null) =>
  new Promise<string>((resolve, reject) => {
    if (!view) throw new Error('The drawing is not on the screen.');
    view.toDataURL(
      (base64) =>
        base64
          ? resolve(`data:image/png;base64,${base64}`)
          : reject(new Error('The drawing cannot be read.')),
      // Without a size iOS cuts the picture to what is drawn; Android would take one for pixels.
      Platform.OS === 'ios' ? { width, height } : undefined,
    );
  });
