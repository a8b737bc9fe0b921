import { IMAGE_SIZE_LIMIT } from '@/core/constants/limits';
import { resizePhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';

import { getFileSize } from './ImageFileHelpers';

const SCALED = { maxWidth: 1200, maxHeight: 1200, quality: 80 };

/** The photo as storage takes it, which is not too large. */
export const usablePhoto = async (photo: PickedPhoto): Promise<PickedPhoto> =>
  (photo.size ?? (await getFileSize(photo.uri))) > IMAGE_SIZE_LIMIT
    ? resizePhoto(photo.uri, SCALED)
    : photo;
