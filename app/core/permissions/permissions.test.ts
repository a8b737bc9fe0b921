import { logEvent } from '@/core/analytics/analytics';
import { deviceFacts } from '@/platform/device/deviceFacts';
import { checkPermission, openAppSettings, requestPermission } from '@/platform/device/permissions';
import type { PermissionState } from '@/platform/device/permissions';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { checkForPermission, setUpNotification } from './permissions';

jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/core/logging/Logger');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/device/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
  openAppSettings: jest.fn(),
}));

const phone = (os: 'ios' | 'android', apiLevel = 0) => {
  jest.replaceProperty(deviceFacts, 'os', os);
  jest.replaceProperty(deviceFacts, 'apiLevel', apiLevel);
};

beforeEach(() => jest.clearAllMocks());

test.each<[PermissionState, PermissionState | undefined, boolean]>([
  ['granted', undefined, true],
  ['limited', undefined, true],
  ['denied', 'granted', true],
  ['denied', 'limited', true],
  ['denied', 'blocked', false],
  ['blocked', 'granted', true],
  ['blocked', 'denied', false],
  ['unavailable', undefined, false],
])('%s, and %s when asked: may go on is %s', async (state, answer, mayGoOn) => {
  jest.mocked(checkPermission).mockResolvedValue(state);
  if (answer) jest.mocked(requestPermission).mockResolvedValue(answer);
  const onGranted = jest.fn();
  await checkForPermission('gallery', onGranted);
  expect(onGranted).toHaveBeenCalledTimes(mayGoOn ? 1 : 0);
  expect(requestPermission).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(showSystemAlert).not.toHaveBeenCalled();
});

test('once the phone no longer asks, the settings are offered', async () => {
  jest.mocked(checkPermission).mockResolvedValue('blocked');
  jest.mocked(requestPermission).mockResolvedValue('blocked');
  const onGranted = jest.fn();
  const onCancel = jest.fn();
  await checkForPermission('camera', onGranted, 'Camera', undefined, onCancel);
  const [alert] = jest.mocked(showSystemAlert).mock.lastCall ?? [];
  expect(alert).toMatchObject({ title: 'Camera', message: 'Give Permission to Dorvik' });
  alert?.buttons[0]?.onPress?.();
  expect(onCancel).toHaveBeenCalled();
  alert?.buttons[1]?.onPress?.();
  expect(openAppSettings).toHaveBeenCalled();
  expect(onGranted).not.toHaveBeenCalled();
});

test.each([
  ['ios', 0, 0],
  ['android', 32, 0],
  ['android', 33, 1],
] as const)('exact alarms on %s %i are checked %i times', async (os, apiLevel, checks) => {
  phone(os, apiLevel);
  jest.mocked(checkPermission).mockResolvedValue('granted');
  const onGranted = jest.fn();
  await checkForPermission('schedule_exact_alarm', onGranted);
  expect(checkPermission).toHaveBeenCalledTimes(checks);
  expect(onGranted).toHaveBeenCalled();
});

test('iOS asks for notifications, and only the first answer is recorded', async () => {
  phone('ios');
  jest.mocked(checkPermission).mockResolvedValue('denied');
  jest.mocked(requestPermission).mockResolvedValue('blocked');
  await setUpNotification();
  jest.mocked(requestPermission).mockResolvedValue('granted');
  await setUpNotification();
  expect(jest.mocked(logEvent).mock.calls).toEqual([['notifications_not_allowed']]);
});
