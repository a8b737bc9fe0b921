import type { NotificationResponse } from 'expo-notifications';
import * as api from 'expo-notifications';

import * as notifications from './localNotifications';

const response = (identifier: string) =>
  ({
    notification: {
      date: 1,
      request: { identifier, content: { title: 'Photo', body: null, data: { type: 'PHOTO' } } },
    },
  }) as unknown as NotificationResponse;

// The module reads the launch once, when it is first used.
test('hands each tap on once, and the one that started the app apart from later ones', async () => {
  jest.mocked(api.getLastNotificationResponse).mockReturnValueOnce(response('launch'));
  const taps: string[] = [];
  notifications.onTap(({ id }) => taps.push(id));

  const launch = { id: 'launch', title: 'Photo', body: '', data: { type: 'PHOTO' } };
  expect(await notifications.takeLaunchNotification()).toEqual(launch);
  expect(await notifications.takeLaunchNotification()).toBeNull();
  const [report] = jest.mocked(api.addNotificationResponseReceivedListener).mock.calls[0] ?? [];
  for (const id of ['launch', 'later', 'later']) report?.(response(id));
  expect(taps).toEqual(['later']);
});

test('lists what is scheduled with its own data and date', async () => {
  const reminder = { id: '7', title: 'Wear', body: 'Now', data: { type: 'HABIT-REMINDER' } };
  const date = new Date(Date.now() + 60_000);
  await notifications.schedule({ ...reminder, date });
  await notifications.schedule({ ...reminder, id: '8', date: new Date(0) });
  expect(await notifications.listScheduled()).toEqual([{ ...reminder, date }]);
  await notifications.cancel('7');
  expect(await notifications.listScheduled()).toEqual([]);
});

test('tells of a new push token, and not of one that was asked for', async () => {
  const told: string[] = [];
  const stop = notifications.onNewPushToken((token) => told.push(token));
  const asked = await notifications.getPushToken();
  const [report] = jest.mocked(api.addPushTokenListener).mock.calls[0] ?? [];
  for (const data of [asked, 'renewed']) report?.({ type: 'android', data });
  expect(told).toEqual(['renewed']);
  stop();
});
