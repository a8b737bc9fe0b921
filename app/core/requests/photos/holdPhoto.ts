import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import type { PickedPhoto } from '@/platform/camera/photos';

import { usablePhoto } from './usablePhoto';

/** A photo from the camera or the library, as storage takes it. Nothing where there is none; people hear of a failure. */
export const holdPhoto = async (get: () => Promise<PickedPhoto | null>, context: string) => {
  try {
    const photo = await get();
    return photo ? await usablePhoto(photo) : undefined;
  } catch (error) {
    Logger.error(error, context);
    showFailure();
    return undefined;
  }
};
