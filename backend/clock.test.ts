/** @jest-environment node */
import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

const backend = backendForTests();

const treatment = '/control-panel/v1/treatment/v2';
const hour = 3_600_000;

/** What a watch so many hours ahead of UTC shows, and how to ask from a phone that is set like it. */
const phoneAt = async (tz: string, hoursAhead: number) => {
  const authorization = `Bearer ${await backend.signIn('wira')}`;
  const watch = (instant: number | string) =>
    new Date(new Date(instant).getTime() + hoursAhead * hour).toISOString().slice(0, 16);
  return {
    watch,
    now: async () => watch((await backend.ask('GET', '/dev/clock')).body.now),
    ask: (method: string, path: string, body?: object) =>
      fetchOverHttp(backend.address + treatment + path, {
        method,
        headers: { authorization, tz, 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      }),
  };
};

test.each([
  ['00:10', '+08:00', 8],
  ['15:50', '+08:00', 8],
  ['05:00', '-10:00', -10],
  ['23:50', '+09:00', 9],
])('at %s in Singapore, today is the day of a phone at %s', async (time, tz, hoursAhead) => {
  await backend.ask('POST', '/dev/reset', { time });
  const phone = await phoneAt(tz, hoursAhead);
  const today = (await phone.now()).slice(0, 10);

  const { next_aligner_date } = await (await phone.ask('GET', '/my')).json();
  expect(phone.watch(next_aligner_date)).toBe(`${today}T12:00`);

  const switchOn = async (switch_date: string) =>
    (await phone.ask('PUT', '/switch-aligner', { skip_switch: false, switch_date })).status;
  const tomorrow = new Date(Date.parse(today) + 24 * hour).toISOString().slice(0, 10);
  expect(await switchOn(tomorrow)).toBe(400);
  expect(await switchOn(today)).toBe(200);
});

test('time passes for what nobody has asked for yet, and only forward', async () => {
  await backend.ask('POST', '/dev/reset', { time: '22:00' });
  const phone = await phoneAt('+08:00', 8);
  const firstDay = (await phone.now()).slice(0, 10);

  for (const wrong of [{ days: -1 }, { days: 'many' }, { days: 1, until: '25:00' }])
    expect((await backend.ask('POST', '/dev/clock', wrong)).status).toBe(400);
  await backend.ask('POST', '/dev/clock', { days: 13, until: '07:30' });
  const lastDay = new Date(Date.parse(firstDay) + 14 * 24 * hour).toISOString().slice(0, 10);
  expect(await phone.now()).toBe(`${lastDay}T07:30`);

  const { next_aligner_date } = await (await phone.ask('GET', '/my')).json();
  expect(phone.watch(next_aligner_date)).toBe(`${firstDay}T12:00`);
  const { data } = await (await phone.ask('PUT', '/switch-aligner', { skip_switch: false })).json();
  expect(phone.watch(data.last_aligner_date)).toBe(`${lastDay}T07:30`);
});
