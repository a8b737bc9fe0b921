import { Asset } from 'expo-asset';
import { Image, Platform } from 'react-native';
import type { ImageRequireSource } from 'react-native';

export type Picture = ImageRequireSource | { uri: string; headers?: Record<string, string> };

export type PictureSize = { width: number; height: number };

/** The natural size of a picture; of one at an address it takes a request, which can fail. */
export const pictureSize = async (picture: Picture): Promise<PictureSize> => {
  if (typeof picture === 'number' || 'width' in picture) {
    const { width, height } = Asset.fromModule(picture);
    if (width && height) return { width, height };
    throw new Error('The picture has no size');
  }
  const { uri, headers } = picture;
  return new Promise((resolve, reject) => {
    const answer = (width: number, height: number) => resolve({ width, height });
    // A browser loads pictures without headers of ours.
    if (headers && Platform.OS !== 'web') Image.getSizeWithHeaders(uri, headers, answer, reject);
    else Image.getSize(uri, answer, reject);
  });
};
