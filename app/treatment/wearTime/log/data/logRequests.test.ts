import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { apiCall } from '@/core/requests/apiCall';
import { setZone } from '@/platform/testZone';

import { fetchWearTimeSummary } from './logRequests';

jest.mock('@/core/requests/apiCall');

afterEach(() => {
  setZone();
  jest.useRealTimers();
});

/** The days that the server reads in the last request: it knows no zone but the one that came along. */
const daysAsked = () => {
  const query = new URLSearchParams(jest.mocked(apiCall).mock.lastCall?.[0].url.split('?')[1]);
  const hours = Number(/^UTC([+-]\d\d):00$/.exec(query.get('zone') ?? '')?.[1]);
  return ['search_date_start', 'search_date_end'].map((name) =>
    new Date(Date.parse(query.get(name) ?? '') + hours * 3_600_000).toISOString(),
  );
};

test.each([
  ['Asia/Singapore', '2026-10-26'],
  ['Europe/Berlin', '2026-10-26'],
  ['Europe/Berlin', '2026-03-30'],
])('in %s on %s, yesterday is asked for as yesterday', async (zone, today) => {
  setZone(zone);
  jest.useFakeTimers({ now: new Date(`${today}T10:00`) });
  const yesterday = new Date(Date.parse(today) - 86_400_000).toISOString().slice(0, 10);
  await fetchWearTimeSummary(getHourForUtc(), { from: yesterday, to: yesterday });
  expect(daysAsked()).toEqual([`${yesterday}T00:00:00.000Z`, `${yesterday}T00:00:00.000Z`]);
});
