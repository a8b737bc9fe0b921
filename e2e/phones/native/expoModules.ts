import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type * as FileSystem from 'expo-file-system';

import { version } from '../../../package.json';
import { fetchModule } from './network';
import type { Network } from './network';

const files = () => jest.requireActual<typeof FileSystem>('expo-file-system');

const photoSize = { width: 1200, height: 1600 };

/** What the camera, the picker and every other maker of pictures gives. */
export const makePhoto = async () => {
  const { File, Paths } = files();
  const file = new File(Paths.cache, `${randomUUID()}.jpg`);
  file.write(new Uint8Array(readFileSync(join(__dirname, 'photo.jpg'))));
  return { uri: file.uri, ...photoSize };
};

const granted = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
  expires: 'never',
});
const permissions = (...kinds: string[]) =>
  Object.fromEntries(kinds.flatMap((kind) => [`get${kind}`, `request${kind}`]).map((name) => [name, granted]));
const nothing = async () => {};

const keychain = (secrets: Readonly<Record<string, string>>) => {
  const values = new Map(Object.entries(secrets));
  return {
    getValueWithKeyAsync: async (key: string) => values.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void values.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void values.delete(key),
  };
};

const scheduler = () => {
  const scheduled = new Map<string, object>();
  return {
    scheduleNotificationAsync: async (identifier: string, content: object, trigger: unknown) => {
      if (trigger) scheduled.set(identifier, { identifier, content, trigger });
      return identifier;
    },
    getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
    cancelScheduledNotificationAsync: async (id: string) => void scheduled.delete(id),
    cancelAllScheduledNotificationsAsync: async () => scheduled.clear(),
  };
};

class VideoPlayer extends expo.SharedObject {
  status = 'readyToPlay';
  duration = 30;
  currentTime = 0;
  playing = false;
  videoTrack = { size: { width: 1280, height: 720 } };
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  replace() {}
  async replaceAsync() {}
  override release() {}
}

const manipulation = () => {
  const context: object = {
    ...Object.fromEntries(
      ['resize', 'rotate', 'flip', 'crop', 'reset'].map((step) => [step, () => context]),
    ),
    renderAsync: async () => ({ ...photoSize, saveAsync: makePhoto, release() {} }),
    release() {},
  };
  return context;
};

const picked = async () => ({ canceled: false, assets: [{ ...(await makePhoto()), mimeType: 'image/jpeg' }] });

class Shared {}
class Asset {
  constructor(readonly id: string) {}
  static create = async (uri: string) => new Asset(uri);
  async getUri() {
    return this.id;
  }
}

/**
 * Expo's native modules, by name: what they answer beyond jest-expo's stand-ins, which know the
 * methods but mostly give nothing. The person at this phone allows whatever they are asked.
 */
export const expoModules = (
  secrets: Readonly<Record<string, string>>,
  network: Network,
): Record<string, object> => ({
  ExpoFetchModule: fetchModule(network),
  ExponentFileSystem: {
    downloadResumableStartAsync: async (url: string, uri: string) => {
      const { response, bytes } = await network.send(url, { method: 'GET', headers: [] }, null);
      new (files().File)(uri).write(new Uint8Array(bytes));
      return { uri, status: response.status, mimeType: response.headers.get('content-type') };
    },
  },
  FileSystem: { pickDirectoryAsync: async () => files().Paths.document },
  ExpoSecureStore: keychain(secrets),
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  },
  ExpoCrypto: {
    randomUUID,
    getRandomValues: randomFillSync,
    digestStringAsync: async (algorithm: string, text: string, options: { encoding: 'hex' }) =>
      createHash(algorithm.replace('-', '')).update(text).digest(options.encoding),
  },
  ExpoApplication: {
    applicationId: 'app.example',
    nativeApplicationVersion: version,
    nativeBuildVersion: '1',
    androidId: 'phone',
    getIosIdForVendorAsync: async () => 'phone',
  },
  ExpoTrackingTransparency: permissions('PermissionsAsync'),
  ExpoScreenOrientation: {
    getOrientationAsync: async () => 1,
    supportsOrientationLockAsync: async () => true,
  },
  ExpoLightSensor: {},
  ExpoIntentLauncher: { startActivity: async () => ({ resultCode: 0 }) },
  ExpoWebBrowser: { openBrowserAsync: async () => ({ type: 'opened' }) },

  ExpoNotificationPermissionsModule: permissions('PermissionsAsync'),
  ExpoNotificationScheduler: scheduler(),
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoNotificationChannelManager: {
    setNotificationChannelAsync: nothing,
    getNotificationChannelsAsync: async () => [],
  },
  ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
  ExpoBadgeModule: { getBadgeCountAsync: async () => 0 },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
  ExpoNotificationChannelGroupManager: {},
  ExpoTopicSubscriptionModule: {},

  ExpoCamera: {
    ...permissions('CameraPermissionsAsync'),
    ViewPrototypes: {
      ExpoCamera: {
        takePicture: makePhoto,
        pausePreview: nothing,
        resumePreview: nothing,
      },
    },
  },
  ExponentImagePicker: {
    ...permissions('CameraPermissionsAsync', 'MediaLibraryPermissionsAsync'),
    launchCameraAsync: picked,
    launchImageLibraryAsync: picked,
  },
  ExpoImageManipulator: { manipulate: manipulation },
  ExpoMediaLibraryNext: { ...permissions('PermissionsAsync'), Asset, Album: Shared, Query: Shared },
  ExpoVideo: { VideoPlayer },
  ExpoCalendar: { createEventInCalendarAsync: async () => ({ action: 'saved', id: 'event' }) },
  CalendarNext: {
    ...permissions('CalendarPermissions'),
    ExpoCalendar: Shared,
    ExpoCalendarEvent: Shared,
    ExpoCalendarAttendee: Shared,
    ExpoCalendarReminder: Shared,
    getCalendars: async () => [],
    listEvents: async () => [],
  },
});
