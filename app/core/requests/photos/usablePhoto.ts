import { IMAGE_SIZE_LIMIT } from '@/core/constants/limits';
import { resizePhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';

import { getFileSize } from './ImageFileHelpers';

const SCALED = { maxWidth: 1200, maxHeight: 1200, quality: 80 };
const WHOLE = { maxWidth: Infinity, maxHeight: Infinity, quality: 90 };

const withinSizeLimit = async (photo: PickedPhoto) =>
  (photo.size ?? (await getFileSize(photo.uri))) > IMAGE_SIZE_LIMIT
    ? resizePhoto(photo.uri, SCALED)
    : photo;

/** The photo as storage takes it: a JPEG that is not too large. Libraries also hold HEIC and PNG. */
export const usablePhoto = async (photo: PickedPhoto): Promise<PickedPhoto> => {
  const small = await withinSizeLimit(photo);
  if (small !== photo || photo.mimeType === 'image/jpeg') return small;
  return withinSizeLimit(await resizePhoto(photo.uri, WHOLE));
};
