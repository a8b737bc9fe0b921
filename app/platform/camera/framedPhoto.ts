import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { captureViewAsImage } from './photos';

/** A photo that covers a frame, scaled about its middle and then moved, in points. */
export type Framing = {
  /** The frame, with nothing in it but the photo. */
  view: RefObject<ViewInstance | null>;
  photo: string;
  zoom: { scale: number; x: number; y: number };
  /** 1 to 100 */
  quality: number;
};

/** A JPEG of exactly what the frame shows. */
export const captureFramedPhoto = ({ view, quality }: Framing): Promise<string> =>
  captureViewAsImage(view, { format: 'jpg', quality });
