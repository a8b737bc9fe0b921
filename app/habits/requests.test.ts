import { AppConfig } from '@/core/config/AppConfig';
import { apiCall } from '@/core/requests/apiCall';

import { fetchHabits, updateProgress } from './requests';

jest.mock('@/core/requests/apiCall');

afterEach(() => jest.useRealTimers());

test.each([
  [true, '?date=20250304T050607089Z'],
  [false, ''],
])('with logging %s, a fetch and a check-in end in "%s"', async (logs, suffix) => {
  jest.useFakeTimers({ now: new Date('2025-03-04T05:06:07.089Z') });
  jest.replaceProperty(AppConfig, 'DEBUG', logs as never);
  jest.mocked(apiCall).mockClear();
  await fetchHabits();
  await updateProgress('floss');
  expect(jest.mocked(apiCall).mock.calls.map(([{ url }]) => url)).toEqual([
    `/habit-tracker/v2/user-habits${suffix}`,
    `/habit-tracker/v2/user-habits/floss/log${suffix}`,
  ]);
});
