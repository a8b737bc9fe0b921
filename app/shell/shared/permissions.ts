import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Storage } from '@/core/storage/Storage';
import { deviceFacts } from '@/platform/device/deviceFacts';
import { checkPermission, openAppSettings, requestPermission } from '@/platform/device/permissions';
import type { PermissionKind, PermissionState } from '@/platform/device/permissions';
import { showSystemAlert } from '@/platform/modals/systemAlert';

/** Android before this version sets exact alarms without asking. */
const FIRST_ASKING_FOR_ALARMS = 33;

const needsNoPermission = (kind: PermissionKind) =>
  kind === 'schedule_exact_alarm' &&
  (deviceFacts.os !== 'android' || deviceFacts.apiLevel < FIRST_ASKING_FOR_ALARMS);

const isGranted = (state: PermissionState) => state === 'granted' || state === 'limited';

/**
 * Runs `onGranted` when the phone allows what is needed, after asking for it where that is still
 * open. Once people have blocked it, only the phone's settings can change that: they are offered.
 */
export const checkForPermission = async (
  kind: PermissionKind,
  onGranted: () => void,
  title = '',
  message = 'Give Permission to Dorvik',
  onCancel: () => void = () => {},
): Promise<void> => {
  if (needsNoPermission(kind)) return onGranted();

  const state = await checkPermission(kind);
  if (isGranted(state)) return onGranted();
  if (state === 'denied' && isGranted(await requestPermission(kind))) return onGranted();
  if (state === 'blocked')
    showSystemAlert({
      title,
      message,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: onCancel },
        { text: 'Go to Settings', onPress: () => void openAppSettings() },
      ],
      cancelable: false,
    });
};

const askForNotifications = async () => {
  const state = await checkPermission('notification');
  return isGranted(state === 'denied' ? await requestPermission('notification') : state);
};

/** Asks for notifications on iOS, and records the first answer once for each installation. */
export const setUpNotification = async (): Promise<void> => {
  if (deviceFacts.os !== 'ios') return;
  const isAllowed = await askForNotifications();
  if (await Storage.getIsNotificationInitialRequestMade()) return;
  logEvent((isAllowed ? events.notifications_allowed : events.notifications_not_allowed).id);
  await Storage.setIsNotificationInitialRequestMade();
};
