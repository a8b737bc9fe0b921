import type * as Phone from './inAppBrowser';
import { openLink } from '../sharing/sharing';

export const openInAppBrowser: typeof Phone.openInAppBrowser = (url) => openLink(url);
