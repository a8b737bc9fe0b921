import type { PermissionResponse } from 'expo';
import { Linking, Platform } from 'react-native';

import { deviceStorage } from '../storage/deviceStorage';

export type PermissionKind =
  'camera' | 'gallery' | 'calendar' | 'notification' | 'schedule_exact_alarm';

/**
 * "denied" may still be asked for; "blocked" can only be changed in the phone's settings. Android knows
 * that for sure only in answer to a request.
 */
export type PermissionState = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

type Source = { check(): Promise<PermissionState>; request(): Promise<PermissionState> };

const stateOf = (answer: PermissionResponse & { accessPrivileges?: string }): PermissionState => {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
};

const alwaysGranted: Source = {
  check: async () => 'granted',
  request: async () => 'granted',
};

const apiLevel = Platform.OS === 'android' ? Number(Platform.Version) : 0;
const iosVersion = Platform.OS === 'ios' ? Number.parseInt(String(Platform.Version), 10) : 0;

const gallery: Source = {
  check: async () => {
    const picker = await import('expo-image-picker');
    return stateOf(await picker.getMediaLibraryPermissionsAsync());
  },
  request: async () => {
    const picker = await import('expo-image-picker');
    return stateOf(await picker.requestMediaLibraryPermissionsAsync());
  },
};

const calendar: Source = {
  check: async () => {
    const { getCalendarPermissionsAsync } = await import('expo-calendar/legacy');
    return stateOf(await getCalendarPermissionsAsync());
  },
  request: async () => {
    const { requestCalendarPermissionsAsync } = await import('expo-calendar/legacy');
    return stateOf(await requestCalendarPermissionsAsync());
  },
};

const ALARMS_ASKED = 'exact_alarms_asked';

// Android has no dialog for exact alarms, only a page of its settings. Without the right a reminder
// still comes, a few minutes late at most: people are sent to that page once, and keep their
// reminders whatever they choose.
const exactAlarms: Source = {
  check: async () => {
    const { getExactAlarmPermissionsAsync } = await import('expo-notifications');
    const { granted } = await getExactAlarmPermissionsAsync();
    return granted || (await deviceStorage.getItem(ALARMS_ASKED)) ? 'granted' : 'denied';
  },
  request: async () => {
    await deviceStorage.setItem(ALARMS_ASKED, 'true');
    const { requestExactAlarmPermissionsAsync } = await import('expo-notifications');
    // Some makers leave this page out.
    await requestExactAlarmPermissionsAsync().catch(() => {});
    return 'granted';
  },
};

const sources: Record<PermissionKind, Source> = {
  camera: {
    check: async () => {
      const { Camera } = await import('expo-camera');
      return stateOf(await Camera.getCameraPermissionsAsync());
    },
    request: async () => {
      const { Camera } = await import('expo-camera');
      return stateOf(await Camera.requestCameraPermissionsAsync());
    },
  },
  // Photos are picked through the system, which needs no permission. Before Android 10, saving a file needs this one.
  gallery: Platform.OS === 'ios' || apiLevel >= 29 ? alwaysGranted : gallery,
  // Only older iPhones ask for a permission to open the form for a new event. It would let the app read every calendar.
  calendar: Platform.OS === 'android' || iosVersion >= 17 ? alwaysGranted : calendar,
  notification: {
    check: async () => {
      const { getPermissionsAsync } = await import('expo-notifications');
      return stateOf(await getPermissionsAsync());
    },
    request: async () => {
      const { requestPermissionsAsync } = await import('expo-notifications');
      return stateOf(await requestPermissionsAsync());
    },
  },
  schedule_exact_alarm: apiLevel >= 31 ? exactAlarms : alwaysGranted,
};

export const checkPermission = (kind: PermissionKind) => sources[kind].check();

export const requestPermission = (kind: PermissionKind) => sources[kind].request();

export const openAppSettings = () => Linking.openSettings();
