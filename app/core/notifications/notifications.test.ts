import { Logger } from '@/core/logging/Logger';
import { showSystemAlert } from '@/platform/modals/systemAlert';
import * as phone from '@/platform/notifications/localNotifications';
import type { LocalNotification } from '@/platform/notifications/localNotifications';
import { requestPermission } from '@/platform/device/permissions';
import { navigateTo } from '@/core/navigation/navigationService';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import { remindOfSwitchAgain } from '@/core/treatment/phoneReminders';

import { NotificationFacade } from './NotificationFacade';
import { NotificationHandler } from './NotificationHandler';
import type * as Handler from './NotificationHandler';
import { sourceTags } from './sourceTags';

const mockPhone: {
  scheduled: LocalNotification[];
  tap?: (notification: LocalNotification) => void;
  arrive?: (notification: LocalNotification) => void;
} = { scheduled: [] };

jest.mock('@/platform/notifications/localNotifications', () => ({
  createChannel: async () => {},
  listChannels: async () => [],
  getBadge: async () => 0,
  getPushToken: () => Promise.reject(new Error('No push project.')),
  schedule: async (notification: LocalNotification) => {
    mockPhone.scheduled = [
      ...mockPhone.scheduled.filter(({ id }) => id !== notification.id),
      notification,
    ];
  },
  listScheduled: async () => mockPhone.scheduled,
  cancel: async (id: string) => {
    mockPhone.scheduled = mockPhone.scheduled.filter((one) => one.id !== id);
  },
  cancelAll: async () => {
    mockPhone.scheduled = [];
  },
  onTap: (listener: (notification: LocalNotification) => void) => (mockPhone.tap = listener),
  onArrival: (listener: (notification: LocalNotification) => void) => (mockPhone.arrive = listener),
}));
jest.mock('@/platform/device/permissions', () => ({
  checkPermission: async () => 'granted',
  requestPermission: jest.fn(),
}));
jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/core/config/AppConfig', () => ({
  AppConfig: {
    ...jest.requireActual('@/core/config/AppConfig').AppConfig,
    IS_IOS: false,
    IS_ANDROID: true,
  },
}));

const settled = () => new Promise(process.nextTick);
const remind = (type: string) =>
  NotificationFacade.setScheduledNotification({
    date: new Date(Date.now() + 60_000),
    title: type,
    message: '',
    userInfo: { type },
  });
const pendingTypes = () => mockPhone.scheduled.map(({ data }) => data.type);

beforeEach(() => {
  jest.clearAllMocks();
  mockPhone.scheduled = [];
  NotificationFacade.initSetUp();
});

test('an Android build without a push project reports no error, and asks for nothing that is allowed', async () => {
  const report = jest.spyOn(Logger, 'error');
  await NotificationHandler.register();
  expect(report).not.toHaveBeenCalled();
  expect(requestPermission).not.toHaveBeenCalled();
});

test('reminders never replace each other, and are cancelled by their exact type or all at once', async () => {
  remind('HABIT-REMINDER');
  remind('HABIT-REMINDER');
  NotificationFacade.initSetUp();
  remind('PHOTO-LATER-REMINDER');
  expect(pendingTypes()).toEqual(['HABIT-REMINDER', 'HABIT-REMINDER', 'PHOTO-LATER-REMINDER']);
  mockPhone.scheduled.forEach(({ id }) => expect(Number(id)).toBeLessThan(2 ** 31));

  NotificationFacade.cancelScheduledNotification('habit-reminder');
  await settled();
  expect(pendingTypes()).toHaveLength(3);
  NotificationFacade.cancelScheduledNotification('HABIT-REMINDER');
  await settled();
  expect(pendingTypes()).toEqual(['PHOTO-LATER-REMINDER']);
  NotificationFacade.cancelScheduledNotification();
  await settled();
  expect(pendingTypes()).toEqual([]);
});

const listed = (type: string, minutes: number) => ({
  id: `${type} ${minutes}`,
  title: '',
  body: '',
  data: { type },
  date: new Date(Date.now() + minutes * 60_000),
});

test('a start sets the alarms again that Android has forgotten, and shows of each kind the last that was missed', async () => {
  mockPhone.scheduled = [listed('a', -1), listed('a', -2), listed('b', -3), listed('a', 1)];
  const schedule = jest.spyOn(phone, 'schedule');
  NotificationFacade.initSetUp();
  await NotificationFacade.cancelForOtherAligners('t1/5');
  expect(schedule.mock.calls.map(([{ id }]) => id)).toEqual(['b -3', 'a -1', 'a 1']);
  expect(mockPhone.scheduled).toEqual([expect.objectContaining({ id: 'a 1', badge: 10 })]);
});

test('a start sets no reminder again of somebody who signs out meanwhile', async () => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  mockPhone.scheduled = [listed('a', 1), listed('a', 2)];
  jest.spyOn(phone, 'schedule').mockImplementationOnce(() => {
    leaveSession();
    return phone.cancelAll();
  });
  NotificationFacade.initSetUp();
  await NotificationFacade.cancelForOtherAligners('t1/5');
  expect(mockPhone.scheduled).toEqual([]);
});

const survey = { survey: { surveyId: 7 } };
const source = sourceTags.android;

test('a switch that is put off is reminded of again after a sign-in, once and for as long as it is ahead', async () => {
  const putOffBy = (hours: number) => ({
    id: 't1',
    aligner_in_effect: 5,
    is_skip_aligner: true,
    skipped_to_date: new Date(Date.now() + hours * 3_600_000).toISOString(),
  });
  const later = putOffBy(3);
  await Promise.all([remindOfSwitchAgain(later), remindOfSwitchAgain(later)]);
  await settled();
  expect(mockPhone.scheduled).toEqual([
    expect.objectContaining({ date: new Date(later.skipped_to_date) }),
  ]);

  mockPhone.scheduled = [];
  await remindOfSwitchAgain(putOffBy(-3));
  await remindOfSwitchAgain({ ...later, is_skip_aligner: false });
  await settled();
  expect(mockPhone.scheduled).toEqual([]);
});

test.each([
  ['a screen before a type', { source, screen: 'x', type: 'y' }, { screen: 'x' }],
  ['a type', { source, type: 'y' }, { type: 'y', surveyId: false }],
  ['a survey', { source, context: JSON.stringify(survey) }, { surveyId: 7 }],
  ['an unreadable context', { source, context: '{' }, { surveyId: false }],
  ['nothing to open', { source }, undefined],
  ['a notification of somebody else', { type: 'y' }, undefined],
])('a tapped reminder with %s', (_, data, params) => {
  mockPhone.tap?.({ id: '1', title: '', body: '', data });
  if (params)
    expect(navigateTo).toHaveBeenCalledWith('AuthLoading', expect.objectContaining(params));
  else expect(navigateTo).not.toHaveBeenCalled();
});

test('a reminder that only arrives leaves the person where they are', () => {
  mockPhone.arrive?.({ id: '1', title: '', body: '', data: { source, screen: 'x' } });
  expect(navigateTo).not.toHaveBeenCalled();
});

test('a message shows its picture, opens its link, or shows as an alert', () => {
  const openLink = jest.fn();
  const imageAlert = { alert: jest.fn() };
  NotificationFacade.onNotificationTapHandler({ url: 'https://a' }, imageAlert, openLink);
  expect(openLink).toHaveBeenCalledWith('https://a');
  NotificationFacade.onNotificationTapHandler({ image: 'https://b' }, null, openLink);
  expect(showSystemAlert).not.toHaveBeenCalled();
  NotificationFacade.onNotificationTapHandler({ image: 'https://b' }, imageAlert, openLink);
  expect(imageAlert.alert).toHaveBeenCalledTimes(1);
  NotificationFacade.onNotificationTapHandler({ title: 'Hello' }, imageAlert, openLink);
  expect(showSystemAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Hello' }));
});

test('Android asks whether reminders may show, unless that is allowed', async () => {
  const ask = jest.fn();
  jest.resetModules();
  jest.doMock('@/platform/device/permissions', () => ({
    checkPermission: async () => 'denied',
    requestPermission: ask,
  }));
  await jest.requireActual<typeof Handler>('./NotificationHandler').NotificationHandler.register();
  expect(ask).toHaveBeenCalledWith('notification');
});
