import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

import { version } from '../../../package.json';
import { toBytes } from './bytes';
import { SharedObject } from './expoClasses';
import { fileModules, photo } from './files';
import { fetchModule } from './network';
import { outside } from './outside';
import { fillRandomly, randomUUID } from './random';

const isAndroid = outside.system === 'android';

const granted = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
  expires: 'never',
});
const permissions = (...kinds: string[]) =>
  Object.fromEntries(
    kinds.flatMap((kind) => [`get${kind}`, `request${kind}`]).map((name) => [name, granted]),
  );

const keychain = () => {
  const values = new Map(Object.entries(outside.secrets));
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

/** Android tells of the message's fields as its data, iOS beside its own. */
const launch = () =>
  outside.push
    ? {
        actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
        notification: {
          date: 1,
          request: {
            identifier: 'push',
            content: { title: 'Hello', data: isAndroid ? outside.push : null },
            trigger: isAndroid
              ? { type: 'push', channelId: null }
              : { type: 'push', payload: { aps: {}, ...outside.push } },
          },
        },
      }
    : null;

const manipulation = () => {
  const context: object = {
    ...Object.fromEntries(
      ['resize', 'rotate', 'flip', 'crop', 'reset'].map((step) => [step, () => context]),
    ),
    renderAsync: async () => ({ ...photo(), saveAsync: async () => photo(), release() {} }),
    release() {},
  };
  return context;
};

const picked = async () => ({ canceled: false, assets: [{ ...photo(), mimeType: 'image/jpeg' }] });

const locale = {
  languageTag: 'en-SG',
  languageCode: 'en',
  languageScriptCode: null,
  regionCode: 'SG',
  languageRegionCode: 'SG',
  currencyCode: 'SGD',
  currencySymbol: '$',
  decimalSeparator: '.',
  digitGroupingSeparator: ',',
  textDirection: 'ltr',
  measurementSystem: 'metric',
  temperatureUnit: 'celsius',
};

class VideoPlayer extends SharedObject {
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
}

class Album extends SharedObject {
  constructor(readonly id: string) {
    super();
  }
  static create = async (name: string) => new Album(name);
}

/**
 * What Expo's native modules answer, by name, where the scripts need more than nothing. The person
 * at this phone allows whatever they are asked.
 */
export const expoAnswers: Record<string, object> = {
  ...fileModules,
  ExpoFetchModule: fetchModule,
  ExpoSecureStore: keychain(),
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({
      type: 'WIFI',
      isConnected: true,
      isInternetReachable: true,
    }),
  },
  ExpoLocalization: {
    getLocales: () => [locale],
    getCalendars: () => [
      { calendar: 'gregory', timeZone: 'Asia/Singapore', uses24hourClock: false, firstWeekday: 1 },
    ],
  },
  ExponentConstants: { executionEnvironment: 'standalone', statusBarHeight: 47, manifest: null },
  ExpoCrypto: {
    randomUUID,
    getRandomValues: fillRandomly,
    digestStringAsync: async (_algorithm: string, text: string) =>
      bytesToHex(sha256(toBytes(text))),
  },
  ExpoApplication: {
    applicationId: 'app.example',
    nativeApplicationVersion: version,
    nativeBuildVersion: '1',
    androidId: 'phone',
    getIosIdForVendorAsync: async () => 'phone',
  },
  ExpoDevice: { isDevice: true, modelName: 'Phone', osName: outside.system, osVersion: '18.0' },
  ExpoTrackingTransparency: permissions('PermissionsAsync'),
  ExpoScreenOrientation: {
    getOrientationAsync: async () => 1,
    supportsOrientationLockAsync: async () => true,
  },
  ExpoIntentLauncher: { startActivity: async () => ({ resultCode: 0 }) },
  ExpoWebBrowser: { openBrowserAsync: async () => ({ type: 'opened' }) },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async () => 'file:///bundle/asset' },

  ExpoNotificationPermissionsModule: permissions('PermissionsAsync'),
  ExpoNotificationScheduler: scheduler(),
  ExpoNotificationsEmitter: { getLastNotificationResponse: launch },
  ExpoNotificationChannelManager: {
    setNotificationChannelAsync: async () => null,
    getNotificationChannelsAsync: async () => [],
  },
  ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
  ExpoBadgeModule: { getBadgeCountAsync: async () => 0 },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },

  ExpoCamera: {
    ...permissions('CameraPermissionsAsync'),
    ViewPrototypes: { ExpoCamera: { takePicture: async () => photo() } },
  },
  ExponentImagePicker: {
    ...permissions('CameraPermissionsAsync', 'MediaLibraryPermissionsAsync'),
    launchCameraAsync: picked,
    launchImageLibraryAsync: picked,
  },
  ExpoImageManipulator: { manipulate: manipulation },
  ExpoMediaLibraryNext: {
    ...permissions('PermissionsAsync'),
    Album,
  },
  ExpoVideo: { VideoPlayer },
  ExpoCalendar: {
    ...permissions('CalendarPermissionsAsync'),
    createEventInCalendarAsync: async () => ({ action: 'saved', id: 'event' }),
  },
};
