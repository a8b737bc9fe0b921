import { translations } from '@/localization/translations';

import type * as Phone from './permissions';
import { showSystemAlert } from '../modals/systemAlert';

type Source = Record<'check' | 'request', () => Promise<Phone.PermissionState>>;

const alwaysGranted: Source = {
  check: async () => 'granted',
  request: async () => 'granted',
};

const hasCamera = async () =>
  (await navigator.mediaDevices.enumerateDevices()).some(({ kind }) => kind === 'videoinput');

/** Since the page was loaded. Some browsers don't tell, and others ask each time. */
let isCameraAllowed = false;

const camera: Source = {
  check: async () => {
    // Browsers offer cameras to secure pages only, and some inside other apps offer none.
    if (!navigator.mediaDevices) return 'granted';
    const answer = await navigator.permissions?.query({ name: 'camera' }).catch(() => undefined);
    if (answer?.state === 'denied') return 'blocked';
    if (answer?.state === 'granted' || isCameraAllowed) return 'granted';
    // Without a camera its page still takes photos from the library.
    return (await hasCamera()) ? 'denied' : 'granted';
  },
  request: async () => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach((track) => track.stop());
      isCameraAllowed = true;
      return 'granted';
    } catch (error) {
      const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
      // The browsers inside other apps refuse without asking, and have no settings where that could be changed.
      return isRefused && navigator.permissions ? 'blocked' : 'granted';
    }
  },
};

// Whatever the browser answers, the app shows its notifications in the page itself.
const notification: Source = {
  check: async () =>
    'Notification' in window && Notification.permission === 'default' ? 'denied' : 'granted',
  request: async () => {
    if ('Notification' in window) await Notification.requestPermission();
    return 'granted';
  },
};

const sources: Record<Phone.PermissionKind, Source> = {
  camera,
  gallery: alwaysGranted,
  calendar: alwaysGranted,
  notification,
  schedule_exact_alarm: alwaysGranted,
};

export const checkPermission: typeof Phone.checkPermission = (kind) => sources[kind].check();

export const requestPermission: typeof Phone.requestPermission = (kind) => sources[kind].request();

/** No page may open the browser's settings, so it says where they are. */
export const openAppSettings: typeof Phone.openAppSettings = async () =>
  showSystemAlert({
    title: translations.site_settings,
    message: translations.site_settings_hint,
    buttons: [{ text: translations.ok }],
  });
