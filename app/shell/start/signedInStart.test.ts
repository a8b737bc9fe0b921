import { registerPushForUser } from '@/core/analytics/moEngage';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { getCart } from '@/core/requests/CoreApi';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import { createStartClock } from '@/core/requests/startClock';

import { loadPurchases, registerForMessages } from './signedInStart';

jest.mock('@/core/analytics/customerRecord');
jest.mock('@/core/analytics/moEngage');
jest.mock('@/core/navigation/firstScreen');
jest.mock('@/core/requests/CoreApi');
jest.mock('@/core/requests/UserApi');

const sent = () =>
  [jest.mocked(registerPushForUser), jest.mocked(getCart)].map(({ mock }) => mock.calls.length);

beforeEach(async () => {
  jest.useFakeTimers();
  await beginSession({ idToken: 'token', refreshToken: 'r' });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['goes on', () => {}, [1, 1]],
  ['has ended meanwhile', leaveSession, [0, 0]],
])(
  'push and cart wait for the home screen, with a session that %s',
  async (_, meanwhile, calls) => {
    let draw = () => {};
    jest.mocked(afterFirstScreen).mockReturnValue(new Promise((resolve) => (draw = resolve)));
    void registerForMessages({ id: 'u_42', syncedToMoEngage: true });
    await loadPurchases({}, Promise.resolve(), createStartClock());
    expect(sent()).toEqual([0, 0]);

    meanwhile();
    draw();
    await jest.advanceTimersByTimeAsync(0);
    expect(sent()).toEqual(calls);
  },
);
