import { Logger } from '@/core/logging/Logger';
import { currentSession } from '@/core/requests/session/session';
import { deleteFile } from '@/core/storage/keptFiles';
import { keepUntilSent } from '@/platform/camera/photoStore';

/** Gives where the photo is kept from now on; nothing for somebody who has signed out meanwhile. */
export const keepPhotoOfSession = async (photo: string) => {
  const session = currentSession();
  const kept = await keepUntilSent(photo).catch((error: unknown) => {
    // A phone that is too full for a copy can still send the photo from where it lies.
    Logger.error(error, 'The photo was not copied');
    return photo;
  });
  if (session === currentSession()) return kept;
  // It is not to lie among the next person's photos.
  void deleteFile(kept);
  return undefined;
};
