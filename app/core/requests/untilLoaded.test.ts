import { askFailedAgain } from './failedLoads';
import { beginSession, leaveSession } from './session/session';
import { untilLoaded } from './untilLoaded';

jest.mock('@/core/logging/Logger');

const outage = { error: true, statusCode: 503 } as const;

test('what failed several times is asked for once more, until it comes, and not for the next person', async () => {
  await beginSession({ idToken: 'a', refreshToken: 'r' });
  const load = jest.fn(async () => outage as typeof outage | { id: number });
  await Promise.all([untilLoaded(load), untilLoaded(load)]);
  const askedAgain = async () => {
    load.mockClear();
    askFailedAgain();
    await new Promise(setImmediate);
    return load.mock.calls.length;
  };
  expect(await askedAgain()).toBe(1);
  load.mockResolvedValueOnce({ id: 1 });
  expect(await askedAgain()).toBe(1);
  expect(await askedAgain()).toBe(0);

  await untilLoaded(load);
  leaveSession();
  expect(await askedAgain()).toBe(0);
});
