import { Platform } from 'react-native';

import { showMessage } from '@/core/messages/showMessage';
import { translations } from '@/localization/translations';
import { saveForUser } from '@/platform/files/files';

/** What an alert says of a failure. */
export const reasonOf = (error: unknown) =>
  (error instanceof Error && error.message) || 'Please try again';

export const downloadName = (address: string, time: number) => {
  const [path = ''] = address.split(/[?#]/);
  const extension = /\.(jpe?g|png)$/.exec(path.toLowerCase())?.[0] ?? '.jpg';
  return `dorvik_photo_${time}${extension}`;
};

/** Android saves it to the pictures; iOS and the browser show by themselves where it goes. */
export const downloadPhoto = async (source: string | undefined) => {
  if (!source) return;
  const fileName = downloadName(source, Date.now());
  try {
    await saveForUser({
      source,
      fileName,
      mimeType: fileName.endsWith('.png') ? 'image/png' : 'image/jpeg',
    });
    if (Platform.OS === 'android')
      showMessage({
        title: translations.photo_saved,
        description: translations.photo_image_saved_to_pictures,
      });
  } catch (error) {
    showMessage({ title: 'Download failed', description: reasonOf(error) });
  }
};
