import { translations } from '@/localization/translations';

import { checkForPermission } from './permissions';

/** The camera does not ask for itself: its owner shows it in `onGranted`. */
export const askForCamera = (onGranted: () => void) =>
  checkForPermission(
    'camera',
    onGranted,
    translations.give_access_to_camera,
    translations.you_need_to_change_this_permission,
  );

export const askForGallery = (onGranted: () => void) =>
  checkForPermission(
    'gallery',
    onGranted,
    translations.give_access_to_photos,
    translations.you_need_to_change_this_permission,
  );
