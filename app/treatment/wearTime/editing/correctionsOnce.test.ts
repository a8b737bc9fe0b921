import { showHeldFailure } from '@/core/requests/apiCall';

import { correctionsOnce } from './correctionsOnce';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/requests/apiCall');

/** "cut off" loses the reply, and the connection with it. */
type Fate = 'taken' | 'refused' | 'reply lost' | 'cut off' | 'offline';
type Try = [shown: number, change: number, fate: Fate];

/** The day's figure on a server that began with 3600, what each try gave, and the failures told. */
const after = async (tries: Try[]) => {
  jest.mocked(showHeldFailure).mockClear();
  const correct = correctionsOnce();
  let paused = 3600;
  const results: boolean[] = [];
  for (const [shown, change, fate] of tries) {
    let isOnline = fate !== 'offline';
    const send = async (seconds: number) => {
      const failure = {
        error: true,
        details: {},
        statusCode: fate === 'refused' ? 400 : 0,
      } as const;
      if (isOnline && fate !== 'refused') paused += seconds;
      isOnline = isOnline && fate !== 'cut off';
      return fate === 'taken' ? {} : failure;
    };
    const reload = async () => (isOnline ? paused : undefined);
    results.push(await correct({ day: 'today', shown, change, reload, send }));
  }
  return { paused, results, alerts: jest.mocked(showHeldFailure).mock.calls.length };
};

const cutOff: Try = [3600, 600, 'cut off'];

test.each<[string, Try[], paused: number, results: boolean[], alerts: number]>([
  [
    'a refused one, sent again',
    [
      [3600, 600, 'refused'],
      [3600, 600, 'taken'],
    ],
    4200,
    [false, true],
    1,
  ],
  ['a lost reply is no failure where the day tells', [[3600, 600, 'reply lost']], 4200, [true], 0],
  [
    'the same again, on purpose',
    [
      [3600, 600, 'reply lost'],
      [4200, 600, 'taken'],
    ],
    4800,
    [true, true],
    0,
  ],
  ['another try, by the old figure', [cutOff, [3600, 600, 'taken']], 4200, [false, true], 1],
  ['the same on top, by the new figure', [cutOff, [4200, 600, 'taken']], 4800, [false, true], 1],
  ['another change, by the old figure', [cutOff, [3600, -300, 'taken']], 3300, [false, true], 1],
  ['another change, by the new figure', [cutOff, [4200, -300, 'taken']], 3900, [false, true], 1],
  [
    'a try without a connection between',
    [cutOff, [3600, 600, 'offline'], [3600, 600, 'taken']],
    4200,
    [false, false, true],
    1,
  ],
])('%s', async (_, tries, paused, results, alerts) => {
  expect(await after(tries)).toEqual({ paused, results, alerts });
});
