import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { writeBase64File } from '../files/files';

/** A photo that covers a frame, scaled about its middle and then moved, in points. */
export type Framing = {
  /** The frame, with nothing in it but the photo. */
  view: RefObject<ViewInstance | null>;
  photo: string;
  zoom: { scale: number; x: number; y: number };
  /** 1 to 100 */
  quality: number;
};

/** A JPEG of exactly what the frame shows, as fine as the screen. */
export const captureFramedPhoto = async ({ view, quality }: Framing): Promise<string> => {
  const { captureRef } = await import('react-native-view-shot');
  // A file of the library's own would lie where a sign-out cannot delete it.
  const base64 = await captureRef(view, {
    format: 'jpg',
    quality: quality / 100,
    result: 'base64',
  });
  const fileName = `${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`;
  return writeBase64File({ fileName, base64, folder: 'cache' });
};
