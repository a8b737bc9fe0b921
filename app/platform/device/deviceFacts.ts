import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { brand, modelId, modelName, osName, osVersion, platformApiLevel } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export type DeviceFacts = {
  brand: string;
  model: string;
  /** The maker's code of the model ("iPhone17,1"), on Android the model again. */
  deviceId: string;
  systemName: string;
  systemVersion: string;
  appVersion: string;
  buildNumber: string;
  os: 'android' | 'ios' | 'web';
  /** Of the phone's own language, which can change while the app runs. */
  readonly languageTag: string;
  /** Android's version as its interfaces count it, 0 elsewhere. */
  apiLevel: number;
};

export const deviceFacts: DeviceFacts = {
  brand: brand ?? '',
  model: modelName ?? '',
  deviceId: typeof modelId === 'string' ? modelId : (modelName ?? ''),
  // Many Android phones give the name of their build there.
  systemName: Platform.OS === 'ios' ? (osName ?? '') : 'Android',
  systemVersion: osVersion ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  get languageTag() {
    return getLocales()[0]?.languageTag ?? 'en';
  },
  apiLevel: platformApiLevel ?? 0,
};

/** Stays the same for as long as the app is installed. */
export const getUniqueDeviceId = async (): Promise<string> =>
  Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId();
