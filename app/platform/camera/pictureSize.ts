import { Asset } from 'expo-asset';
import { Image, Platform } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';

type PictureSize = { width: number; height: number };

/** The natural size of a picture; of one at an address it takes a request, which can fail. */
export const pictureSize = async (picture: ImageSourcePropType): Promise<PictureSize> => {
  const {
    width,
    height,
    uri = '',
    headers,
  } = typeof picture === 'number'
    ? { ...Asset.fromModule(picture), headers: undefined }
    : { ...[picture].flat()[0] };
  if (width && height) return { width, height };
  const ask = () =>
    new Promise<PictureSize>((resolve, reject) => {
      const answer = (naturalWidth: number, naturalHeight: number) =>
        resolve({ width: naturalWidth, height: naturalHeight });
      // A browser loads pictures without headers of ours.
      if (headers && Platform.OS !== 'web') Image.getSizeWithHeaders(uri, headers, answer, reject);
      else Image.getSize(uri, answer, reject);
    });
  return withinTime(REQUEST_TIME_LIMIT, ask);
};
