import type * as Phone from './shareToApp';
import { shareText } from './sharing';

/** A browser cannot name the app: the person picks it in the system's sheet. */
export const shareToApp: typeof Phone.shareToApp = async ({ title, message = '', link }) => {
  await shareText({ title, message, url: link });
};
