import { correctionsOnce } from './correctionsOnce';

type Fate = 'taken' | 'refused' | 'reply lost' | 'offline';
type Try = [shown: number, change: number, fate: Fate];

/** The day's figure on a server that began with 3600, and what each try gave. */
const after = async (tries: Try[]) => {
  const correct = correctionsOnce();
  let paused = 3600;
  const results: boolean[] = [];
  for (const [shown, change, fate] of tries) {
    const send = async (seconds: number) => {
      if (fate === 'taken' || fate === 'reply lost') paused += seconds;
      return fate === 'taken';
    };
    const reload = async () => (fate === 'offline' ? undefined : paused);
    results.push(await correct({ day: 'today', shown, change, reload, send }));
  }
  return { paused, results };
};

const lost: Try = [3600, 600, 'reply lost'];

test.each<[string, Try[], number]>([
  [
    'a refused one is sent again',
    [
      [3600, 600, 'refused'],
      [3600, 600, 'taken'],
    ],
    4200,
  ],
  ['a lost reply, and the same again', [lost, [3600, 600, 'taken']], 4200],
  ['the same again, though the day was reloaded meanwhile', [lost, [4200, 600, 'taken']], 4200],
  ['another change, chosen by the old figure', [lost, [3600, -300, 'taken']], 3300],
  ['another change, chosen by the new figure', [lost, [4200, -300, 'taken']], 3900],
  [
    'a try without a connection between',
    [lost, [3600, 600, 'offline'], [3600, 600, 'taken']],
    4200,
  ],
  ['two lost replies', [lost, [3600, 900, 'reply lost'], [4200, 900, 'taken']], 4500],
  ['a lost reply, then a refusal', [lost, [3600, 900, 'refused'], [4200, 900, 'taken']], 4500],
])('%s', async (_, tries, paused) => {
  const results = tries.map(([, , fate]) => fate === 'taken');
  expect(await after(tries)).toEqual({ paused, results });
});

test('once it is settled, the same change counts again', async () => {
  const { paused } = await after([lost, [3600, 600, 'taken'], [4200, 600, 'taken']]);
  expect(paused).toBe(4800);
});
