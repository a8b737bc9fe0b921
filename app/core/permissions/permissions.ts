import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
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
 * Asks people unless they have allowed it. "blocked" means that the phone no longer puts the question.
 * Only a request can tell: Android also calls blocked what was allowed just once, or before a reinstall.
 */
export const askForPermission = async (kind: PermissionKind): Promise<PermissionState> => {
  const known = await checkPermission(kind);
  if (isGranted(known) || known === 'unavailable') return known;
  Logger.log('requesting permission', known);
  const answer = await requestPermission(kind);
  // Who has only now said no knows it, and need not be sent to the settings.
  return answer === 'blocked' && known !== 'blocked' ? 'denied' : answer;
};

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

  const state = await askForPermission(kind);
  if (isGranted(state)) return onGranted();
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

/** Asks for notifications on iOS, and records the first answer once for each installation. */
export const setUpNotification = async (): Promise<void> => {
  if (deviceFacts.os !== 'ios') return;
  const isAllowed = isGranted(await askForPermission('notification'));
  if (await Storage.getIsNotificationInitialRequestMade()) return;
  logEvent((isAllowed ? events.notifications_allowed : events.notifications_not_allowed).id);
  await Storage.setIsNotificationInitialRequestMade();
};
