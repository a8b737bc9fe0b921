import { store } from '@/core/store/store';
import { GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { deviceStorage } from '@/platform/storage/deviceStorage';

import type { Answer } from './apiCall';
import { askFailedAgain } from './failedLoads';
import { isCutOff, openChange, sendOnce } from './sendOnce';
import { beginSession, leaveSession } from './session/session';

jest.mock('@/core/logging/developerConsole');
jest.useFakeTimers();

const lost = { error: true } as const;
const broken = { error: true, statusCode: 500 } as const;
const MINUTES = 60_000;

/** A record of the server's, and how the next change of it goes. */
const clinic = {
  record: 'asked',
  isThere: true as boolean | 'gone',
  answers: [] as Answer<unknown>[],
};
const send = jest.fn();

type How = {
  /** The session ends meanwhile. */
  leaves?: boolean;
  arrives?: boolean;
  takes?: number;
  isHarmlessTwice?: boolean;
  isBrief?: boolean;
};

const become = (what: string, how: How = {}) =>
  sendOnce({
    name: 'visit 7',
    what,
    isMade: async (wanted) => {
      if (clinic.isThere === 'gone') return 'gone';
      return clinic.isThere ? clinic.record === wanted : undefined;
    },
    send: async () => {
      send(what);
      if (how.arrives ?? true) clinic.record = what;
      jest.setSystemTime(Date.now() + (how.takes ?? 0));
      if (how.leaves) leaveSession();
      return clinic.answers.length > 0 ? clinic.answers.shift() : {};
    },
    ...how,
  });

const signIn = async (id: string) => {
  await beginSession({ idToken: id, refreshToken: id });
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { id } } });
};

beforeEach(async () => {
  Object.assign(clinic, { record: 'asked', isThere: true, answers: [] });
  send.mockClear();
  jest.advanceTimersByTime(60 * MINUTES);
  await signIn('wira');
  await become('asked');
  send.mockClear();
});

test('the records tell what a lost answer, or a refusal of the second of two, does not', async () => {
  clinic.answers = [lost];
  expect(await become('confirmed')).toEqual({ was: 'made' });
  clinic.answers = [{ error: true, statusCode: 400 }];
  expect(await become('declined')).toEqual({ was: 'made' });
  clinic.answers = [broken];
  expect(await become('confirmed', { arrives: false })).toEqual({ was: 'failed', error: broken });
  expect(await become('confirmed')).toEqual({ was: 'made', body: {} });
});

test('while a change can still arrive none follows it, but for the same where that does no harm', async () => {
  clinic.answers = [lost, lost];
  const late = await become('confirmed', { arrives: false });
  expect(late.was).toBe('open');
  expect(await become('declined')).toEqual({ was: 'held up' });
  expect(await become('confirmed')).toEqual({ was: 'held up' });
  expect(send).toHaveBeenCalledTimes(1);
  expect((await become('confirmed', { arrives: false, isHarmlessTwice: true })).was).toBe('open');

  jest.setSystemTime(Date.now() + 6 * MINUTES);
  expect((await become('declined')).was).toBe('made');
});

test('it is not sent twice by a device that is too full to note it', async () => {
  const full = jest.spyOn(deviceStorage, 'setItem').mockRejectedValue(new Error('full'));
  clinic.answers = [lost];
  await become('confirmed', { arrives: false });
  expect(await become('confirmed')).toEqual({ was: 'held up' });
  full.mockRestore();
});

test('one that has ended holds up no other, once the records tell how', async () => {
  clinic.answers = [broken];
  clinic.isThere = false;
  expect((await become('confirmed', { arrives: false })).was).toBe('open');
  expect(await become('declined')).toEqual({ was: 'held up' });
  clinic.isThere = true;
  expect((await become('declined')).was).toBe('made');
});

test('one whose record is gone has failed, and holds up no other', async () => {
  const missing = { error: true, statusCode: 404 } as const;
  clinic.answers = [missing, lost];
  clinic.isThere = 'gone';
  expect(await become('confirmed', { arrives: false })).toEqual({ was: 'failed', error: missing });

  clinic.isThere = true;
  const open = await become('confirmed', { arrives: false });
  clinic.isThere = 'gone';
  await jest.advanceTimersByTimeAsync(15_000);
  expect(open.was === 'open' && (await open.later)).toBe(false);
  expect((await become('declined')).was).toBe('made');
});

test('records that can never be had keep nothing waiting that does no harm twice', async () => {
  const isHarmlessTwice = true;
  clinic.answers = [lost, { error: true, statusCode: 400 }];
  clinic.isThere = false;
  await become('confirmed', { arrives: false });
  // That one of two is refused tells nothing of the other.
  await become('confirmed', { arrives: false, isHarmlessTwice });
  expect(await become('declined', { isHarmlessTwice })).toEqual({ was: 'held up' });
  jest.setSystemTime(Date.now() + 6 * MINUTES);
  expect(await become('declined')).toEqual({ was: 'held up' });
  expect((await become('declined', { isHarmlessTwice })).was).toBe('made');
});

test('where the same was sent twice, the end of one leaves the other open', async () => {
  clinic.answers = [lost, broken];
  await become('confirmed', { arrives: false });
  expect((await become('confirmed', { arrives: false, isHarmlessTwice: true })).was).toBe('open');
  expect((await become('confirmed', { isHarmlessTwice: true })).was).toBe('made');
  expect(await become('declined')).toEqual({ was: 'held up' });

  jest.setSystemTime(Date.now() + 6 * MINUTES);
  expect((await become('declined')).was).toBe('made');
});

test('one that arrives late is told once, by whoever finds out first', async () => {
  clinic.answers = [lost, lost];
  const first = await become('confirmed', { arrives: false });
  clinic.record = 'confirmed';
  await jest.advanceTimersByTimeAsync(15_000);
  expect(first.was === 'open' && (await first.later)).toBe(true);

  const second = await become('declined', { arrives: false });
  clinic.record = 'declined';
  expect(await become('declined')).toEqual({ was: 'made' });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(second.was === 'open' && (await second.later)).toBeUndefined();
});

test('the next start finds out what became of one that was left open', async () => {
  const find = () => openChange({ name: 'visit 7', isMade: async (it) => clinic.record === it });
  expect(await find()).toBeUndefined();
  clinic.answers = [lost];
  await become('confirmed', { arrives: false });
  clinic.record = 'confirmed';
  const open = await find();
  expect([open?.what, await open?.later]).toEqual(['confirmed', true]);
  expect(await find()).toBeUndefined();
});

test('of two that wait for news, as a page that was opened anew, one hears of it', async () => {
  clinic.answers = [lost];
  const first = await become('confirmed', { arrives: false });
  const again = await openChange({ name: 'visit 7', isMade: async (it) => clinic.record === it });
  await jest.advanceTimersByTimeAsync(0);
  clinic.record = 'confirmed';
  askFailedAgain();
  const ends = Promise.all([first.was === 'open' && first.later, again?.later]);
  expect((await ends).filter(Boolean)).toEqual([true]);
});

test('it waits for its person over a sign-out, and holds up nobody else', async () => {
  clinic.answers = [lost];
  await become('confirmed', { arrives: false });
  leaveSession();
  await signIn('mei');
  expect((await become('declined')).was).toBe('made');
  clinic.record = 'asked';
  await signIn('wira');
  expect(await become('declined')).toEqual({ was: 'held up' });
});

const refused = { error: true, statusCode: 401 } as const;
test.each<[string, Answer<unknown>[], next: string]>([
  ['was refused can send another at once', [refused], 'made'],
  ['had no answer can not', [undefined], 'held up'],
  ['was refused the second time may still get the first', [lost, refused], 'held up'],
])('whoever comes back after a session that ended as one %s', async (_name, answers, next) => {
  clinic.answers = answers;
  const how = { arrives: false, isHarmlessTwice: true };
  for (const answer of [...answers])
    await become('confirmed', { ...how, leaves: answer === answers.at(-1) });
  await signIn('wira');
  expect((await become('declined')).was).toBe(next);
});

test('one that still asked for an earlier one when its person left is sent for nobody', async () => {
  clinic.answers = [lost];
  await become('confirmed', { arrives: false });
  send.mockClear();
  let answer = (_isMade: boolean) => {};
  const change = sendOnce({
    name: 'visit 7',
    what: 'confirmed',
    isMade: () => new Promise((resolve) => (answer = resolve)),
    send,
    isHarmlessTwice: true,
  });
  await jest.advanceTimersByTimeAsync(0);
  leaveSession();
  await signIn('mei');
  answer(false);
  expect(await change).toEqual({ was: 'failed' });
  expect(send).not.toHaveBeenCalled();
});

test('after a brief change that was cut off the records are looked at, and it may be sent again at once', async () => {
  const [isBrief, arrives] = [true, false];
  clinic.answers = [lost, { error: true, statusCode: 502 }];
  clinic.isThere = false;
  expect((await become('confirmed', { isBrief })).was).toBe('failed');
  clinic.isThere = true;
  expect(await become('confirmed', { isBrief })).toEqual({ was: 'made' });
  expect(send).toHaveBeenCalledTimes(1);

  expect((await become('declined', { isBrief, arrives })).was).toBe('failed');
  clinic.answers = [lost];
  expect((await become('declined', { isBrief, arrives, takes: 30_000 })).was).toBe('open');
  expect((await become('declined', { isBrief })).was).toBe('held up');

  const beforeTheClockWasPutBack = Date.now() + 10 * MINUTES;
  expect(isCutOff(undefined, beforeTheClockWasPutBack)).toBe(false);
});
