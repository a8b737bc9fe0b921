/** @jest-environment node */
import { dateOnly, timeOn } from './clock';
import { backendForTests } from './testBackend';
import type { WearEntry } from './wearTime';

const backend = backendForTests();
beforeEach(() => backend.ask('POST', '/dev/reset', { time: '10:00' }));

const zone = 'UTC+08:00';
const utc = (ago: number, time = '00:00') => `${timeOn(dateOnly(-ago), time).slice(0, 19)}Z`;

const as = async (person: string) => {
  const { ask, signIn } = backend;
  const token = await signIn(person);
  const call = async (method: string, path: string, body?: object) =>
    (await ask(method, `/control-panel/v1/treatment${path}`, body, token)).body;
  return {
    call,
    enter: (treatmentId: string, entry: object) =>
      call('POST', `/v3/${treatmentId}/wear-time-log`, { user_time_zone: zone, ...entry }),
    log: async (fromAgo: number, toAgo: number) => {
      const range = { zone, search_date_start: utc(fromAgo), search_date_end: utc(toAgo) };
      const entries: WearEntry[] = await call(
        'GET',
        `/v3/get-logs-in-range?${new URLSearchParams(range)}`,
      );
      return entries.map(({ user_date_str, duration }) => [user_date_str, duration]);
    },
  };
};

test('days without a pause have an entry, up to the last of the range; days of an open pause have none', async () => {
  await backend.ask('POST', '/dev/clock', { days: 6 });
  const wira = await as('wira');
  await wira.enter('treatment-wira', { type: 'PAUSE', user_time_in_utc: utc(3, '22:00') });
  expect(await wira.log(5, 4)).toEqual([
    [dateOnly(-5), 0],
    [dateOnly(-4), 0],
  ]);
  expect(await wira.log(2, 1)).toEqual([[dateOnly(-3), undefined]]);
});

test('after a treatment no day was worn, and its last aligner goes on', async () => {
  const winnie = await as('winnie');
  expect(await winnie.log(9, 1)).toEqual([]);
  await winnie.enter('refinement-winnie', {
    type: 'CUSTOM_PAST',
    custom_past_search_date: dateOnly(-2),
    custom_pause_duration_in_seconds: -3600,
  });
  expect(await winnie.log(9, 1)).toEqual([[dateOnly(-2), 82_800]]);

  const date_range = { from: dateOnly(-9), to: dateOnly(-1) };
  expect(await winnie.call('POST', '/tl/aligners', { date_range })).toEqual({
    [dateOnly(-40)]: expect.objectContaining({ aligner_number: 8, treatment_end: false }),
    [dateOnly(-30)]: expect.objectContaining({ treatment_end: true }),
  });
});
