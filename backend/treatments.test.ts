/** @jest-environment node */
import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

const backend = backendForTests();
const { ask, signIn } = backend;
beforeEach(() => ask('POST', '/dev/reset'));

const treatment = '/control-panel/v1/treatment';
const utc = (date: Date) => `${date.toISOString().slice(0, 19)}Z`;
const daysBetween = (from: string, to: string) =>
  Math.round((Date.parse(to) - Date.parse(from)) / 86_400_000);

test('switching puts in the next aligner and moves the dates; putting it off does not', async () => {
  const token = await signIn('wira');
  const before = (await ask('GET', `${treatment}/v2/my`, undefined, token)).body;

  const change = (body: object) => ask('PUT', `${treatment}/v2/switch-aligner`, body, token);
  const tomorrow = utc(new Date(Date.now() + 86_400_000));
  const later = await change({ skip_switch: true, switch_skipped_to: tomorrow });
  expect(later.body.data).toMatchObject({
    is_skip_aligner: true,
    current_aligner: before.current_aligner,
  });

  const ahead = utc(new Date(Date.now() + 2 * 86_400_000)).slice(0, 10);
  expect((await change({ skip_switch: false, switch_date: ahead })).status).toBe(400);

  const { data } = (await change({ skip_switch: false })).body;
  expect(data.current_aligner).toBe(before.current_aligner + 1);
  expect(data.is_skip_aligner).toBe(false);
  expect(daysBetween(data.last_aligner_date, data.next_aligner_date)).toBe(10);
  // The next one is not due yet.
  expect((await change({ skip_switch: false })).status).toBe(400);
});

test('a photo goes to its signed address and comes back byte for byte', async () => {
  const token = await signIn('wira');
  const key = 'images/treatments/treatment-wira/SWITCH/2024010112000000_a b.jpeg';
  const presign = () => ask('POST', '/control-panel/v1/media/v2/presign', { keys: [key] }, token);
  const { put, get } = (await presign()).body;
  const photo = new Uint8Array([0xff, 0xd8, 0xff, 0xe0, 0, 16, 200, 0, 255, 10]);
  const upload = (address: string, type: string, body: Uint8Array) =>
    fetchOverHttp(address, { method: 'PUT', headers: { 'content-type': type }, body });

  const forged = put[key].replace(/signature=./, 'signature=x');
  expect((await upload(forged, 'image/jpeg', photo)).status).toBe(403);
  expect((await upload(put[key], 'text/plain', photo)).status).toBe(403);
  const asText = new Uint8Array(Buffer.from('/9j/4AAQ'));
  expect((await upload(put[key], 'image/jpeg', asText)).status).toBe(400);
  expect((await upload(put[key], 'image/jpeg', photo)).status).toBe(200);
  expect(new Uint8Array(await (await fetchOverHttp(get[key])).arrayBuffer())).toEqual(photo);
  expect((await presign()).body.put).toEqual({});

  const save = (image_urls: string[]) =>
    ask(
      'PUT',
      `${treatment}/v4/image`,
      { img_src: 'SWITCH', labels: ['FRONT'], image_urls },
      token,
    );
  expect((await save(['images/treatments/treatment-wira/SWITCH/never-sent.jpeg'])).status).toBe(
    400,
  );
  expect((await save([key])).status).toBe(200);
  const list = await ask(
    'GET',
    `${treatment}/v2/images?treatmentIds=treatment-wira`,
    undefined,
    token,
  );
  expect(list.body.at(-1)).toMatchObject({ aligner: 8, name: 'SET 8' });
  const foreign = 'images/treatments/treatment-hana/SWITCH/a.jpeg';
  const refused = await ask(
    'POST',
    '/control-panel/v1/media/v2/presign',
    { keys: [foreign] },
    token,
  );
  expect(refused.status).toBe(404);
});

test('paused time counts on the days on which it passed', async () => {
  const token = await signIn('hana');
  const log = `${treatment}/v3/treatment-hana/wear-time-log`;
  const zone = 'UTC+09:00';
  const enter = (type: string, when: Date) =>
    ask('POST', log, { type, user_time_in_utc: utc(when), user_time_zone: zone }, token);
  const now = new Date();
  const sinceMidnight = (now.getTime() / 1000 + 9 * 3600) % 86_400;
  const state = await ask('GET', `${log}?zone=${encodeURIComponent(zone)}`, undefined, token);

  const paused = await enter('PAUSE', new Date(now.getTime() - (sinceMidnight + 600) * 1000));
  expect(paused.body.is_paused).toBe(true);
  const { is_paused, pause_duration } = (await enter('PLAY', now)).body;
  expect(is_paused).toBe(false);
  const added = pause_duration - state.body.pause_duration;
  expect(Math.abs(added - sinceMidnight)).toBeLessThan(3);
});

test('a treatment starts on the chosen day, once its aligners are there', async () => {
  const token = await signIn('ploy');
  const start = () => ask('PUT', `${treatment}/v2/inprogess`, undefined, token);
  const day = utc(new Date());
  const accept = '/ums/v1/users/accept-condition?treatment_id=treatment-ploy';
  expect((await ask('PUT', accept, { accept: true, selectedStartDate: day }, token)).status).toBe(
    200,
  );
  expect((await start()).body.data).toMatchObject({ treatment_status: 'INPROGRESS' });
  const { start_date } = (await ask('GET', `${treatment}/v2/my`, undefined, token)).body;
  expect(utc(new Date(start_date))).toBe(day);
  expect((await start()).status).toBe(400);
});
