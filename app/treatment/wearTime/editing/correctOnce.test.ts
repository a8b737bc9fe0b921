import { showNotConfirmed, showNotSent } from '@/core/messages/showFailure';
import { showHeldFailure } from '@/core/requests/apiCall';

import { correctOnce } from './correctOnce';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/messages/showFailure');
jest.mock('@/core/requests/apiCall');
jest.useFakeTimers();

/** "cut off" loses the reply, and the connection with it; what is "held" has not arrived when the app gives up. */
type Fate = 'taken' | 'refused' | 'reply lost' | 'cut off' | 'offline' | 'held';
type Try = [shown: number, change: number, fate: Fate];

let day = 0;

/** The day's figure on a server that began with 3600, and what each try was told as. */
const after = async (tries: Try[]) => {
  day += 1;
  let paused = 3600;
  const told: string[] = [];
  jest.mocked(showHeldFailure).mockImplementation(() => void told.push('failed'));
  jest.mocked(showNotConfirmed).mockImplementation(() => void told.push('not confirmed'));
  jest.mocked(showNotSent).mockImplementation(() => void told.push('not sent'));
  for (const [shown, change, fate] of tries) {
    let isOnline = fate !== 'offline';
    const send = async (seconds: number) => {
      const hasArrived = isOnline && fate !== 'refused' && fate !== 'held';
      if (hasArrived) paused += seconds;
      if (fate === 'held') jest.setSystemTime(Date.now() + 30_000);
      isOnline = isOnline && fate !== 'cut off';
      const statusCode = fate === 'refused' ? 400 : undefined;
      return fate === 'taken' ? {} : ({ error: true, statusCode } as const);
    };
    const look = async () => (isOnline ? paused : undefined);
    const end = await correctOnce({ day: `day ${day}`, shown, change, look, send });
    if (end.was === 'made') told.push('made');
  }
  return { paused, told };
};

const cutOff: Try = [3600, 600, 'cut off'];
const held: Try = [3600, 600, 'held'];

test.each<[string, Try[], paused: number, told: string[]]>([
  [
    'a refused one, sent again',
    [
      [3600, 600, 'refused'],
      [3600, 600, 'taken'],
    ],
    4200,
    ['failed', 'made'],
  ],
  ['a lost reply is no failure where the day tells', [[3600, 600, 'reply lost']], 4200, ['made']],
  [
    'the same again, on purpose',
    [
      [3600, 600, 'reply lost'],
      [4200, 600, 'taken'],
    ],
    4800,
    ['made', 'made'],
  ],
  ['another try, by the old figure', [cutOff, [3600, 600, 'taken']], 4200, ['failed', 'made']],
  ['the same on top, by the new figure', [cutOff, [4200, 600, 'taken']], 4800, ['failed', 'made']],
  ['another change, by the old figure', [cutOff, [3600, -300, 'taken']], 3300, ['failed', 'made']],
  ['another change, by the new figure', [cutOff, [4200, -300, 'taken']], 3900, ['failed', 'made']],
  [
    'a try without a connection between, which is told too',
    [cutOff, [3600, 900, 'offline'], [3600, 600, 'taken']],
    4200,
    ['failed', 'not sent', 'made'],
  ],
  [
    'one that may still arrive lets no other by',
    [held, [3600, 600, 'taken']],
    3600,
    ['not confirmed', 'not sent'],
  ],
])('%s', async (_, tries, paused, told) => {
  expect(await after(tries)).toEqual({ paused, told });
});
