import { beginSession, leaveSession } from '@/core/requests/session/session';
import { HABITS_FETCH_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { listScheduled, cancelAll, schedule } from '@/platform/notifications/localNotifications';

import { fetchHabitMessages } from '../requests';
import { handleHabitNotifications, schedulePushNotification } from './scheduling';

jest.mock('@/core/logging/developerConsole');
jest.mock('../requests');

const at = (hour: number) => new Date(2025, 0, 1, hour);
const run = (hour: number, count = 2, sleep = false) =>
  schedulePushNotification(
    count,
    at(hour),
    at(hour + 12),
    { id: 'me' },
    'SCHEDULE_TOMORROW',
    sleep,
  );

beforeEach(async () => {
  await cancelAll();
  jest
    .mocked(fetchHabitMessages)
    .mockResolvedValue({ data: { morning: ['Rise'], evening: ['Rest'] } });
});

test('of two runs at once the later one stands, and other reminders stay', async () => {
  const date = new Date(Date.now() + 60_000);
  await schedule({ id: 'other', title: '', body: '', date, data: { type: 'OTHER' } });
  await Promise.all([run(7), run(9)]);
  const [other, ...habits] = await listScheduled();
  expect(other?.id).toBe('other');
  expect(habits.map((one) => one.date?.getHours())).toEqual([9, 21, 9, 21, 9, 21, 9, 21, 9, 21]);
});

test.each([
  [1, 'Update progress'],
  [2, 'Time to build your habit today!'],
])(
  'with sleep among %i habits a morning is titled "%s", over a morning’s message',
  async (count, title) => {
    await run(7, count, true);
    const morning = (await listScheduled()).find(({ data }) => data.time === 'morning');
    expect(morning).toMatchObject({ title, body: 'Rise', data: { type: 'HABIT-REMINDER' } });
  },
);

test('without messages the earlier reminders are gone, and no new ones come', async () => {
  await run(7);
  jest.mocked(fetchHabitMessages).mockResolvedValue(undefined);
  await run(9);
  expect(await listScheduled()).toEqual([]);
});

test('a run that is still waiting when its person signs out is dropped', async () => {
  await beginSession({ idToken: 'a', refreshToken: 'b' });
  const waiting = run(7);
  leaveSession();
  await waiting;
  expect(await listScheduled()).toEqual([]);
});

test('a check-in schedules nothing for somebody without reminder times', async () => {
  const habit = { _id: 'floss', streakCount: 3, status: 'ACTIVE' } as const;
  store.dispatch({ type: HABITS_FETCH_SUCCESS, res: { data: [habit] } });
  await handleHabitNotifications([habit], habit);
  expect(await listScheduled()).toEqual([]);
});
