import { waitFor } from '@testing-library/react-native';
import { setBadgeCountAsync } from 'expo-notifications';

import { handleLogout } from '@/core/analytics/analytics';
import { moEngageSetUserTracking } from '@/core/analytics/moEngage';
import { SentryService } from '@/core/logging/SentryService';
import { fieldOf } from '@/core/records/readRecord';
import { getUserDetails } from '@/core/requests/CoreApi';
import { handleSessionExpire } from '@/core/requests/session/sessionEnd';
import { Storage } from '@/core/storage/Storage';
import { navigateTo } from '@/core/navigation/navigationService';
import { beginSession } from '@/core/requests/session/session';
import { store } from '@/core/store/store';
import { createHash } from '@/core/website/createHash';
import { showSystemAlert } from '@/platform/modals/systemAlert';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { draft, facts } from '@/platform/outside/bugReports/report';
import { crm } from '@/platform/outside/crm/crm';
import { askService } from '@/platform/outside/shared/askService';

import { signOutUser } from './signOut';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/outside/shared/askService');
jest.mock('@/platform/outside/shared/followDeliveries', () => ({
  followDeliveries: () => () => {},
}));

const fetched = jest.spyOn(globalThis, 'fetch');
const reply = (status: number, body: object) =>
  ({ status, text: async () => JSON.stringify(body) }) as Response;

test('signing out without a network shows one alert', async () => {
  fetched.mockRejectedValue(new TypeError('Network request failed'));
  await beginSession({ idToken: 'abc', refreshToken: 'r' });

  await signOutUser();

  expect(showSystemAlert).toHaveBeenCalledTimes(1);
});

const unauthorized = reply(401, { message: 'Unauthorized' });

test.each([
  ['the server agrees', [reply(200, {})], true],
  ['the server no longer knows them', [reply(404, { message: 'User does not exist.' })], true],
  ['their session is over', [unauthorized], true],
  ['the answer is lost', [undefined, unauthorized], true],
  ['the server fails', [reply(500, { message: 'Try later' })], false],
])('somebody signs out, and %s', async (_case, answers, isSignedOut) => {
  const requests: string[] = [];
  const left = [...answers];
  fetched.mockImplementation(async (address, options) => {
    requests.push(`${options?.method} ${String(address).split('/').at(-1)}`);
    const answer = String(address).endsWith('/logout') ? left.shift() : reply(200, {});
    if (!answer) throw new TypeError('Network request failed');
    return answer;
  });
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  await Storage._storeDataItem('rp_onboarding_data', '{}');
  jest.mocked(navigateTo).mockClear();
  jest.mocked(showSystemAlert).mockClear();

  await signOutUser();

  expect(showSystemAlert).toHaveBeenCalledTimes(isSignedOut ? 0 : 1);
  expect(await Storage._retrieveUserToken()).toBe(isSignedOut ? null : 'Bearer abc');
  expect(await Storage._retrieveDataItem('rp_onboarding_data')).toEqual(isSignedOut ? null : {});
  expect(navigateTo).toHaveBeenCalledTimes(isSignedOut ? 1 : 0);
  // Who stays is to go on getting push messages.
  expect(requests).toEqual([
    'DELETE device',
    ...answers.map(() => 'POST logout'),
    ...(isSignedOut ? [] : ['POST device']),
  ]);
});

test('what is asked while a sign-out clears up fills no store, and its failure alerts nobody', async () => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  jest.mocked(showSystemAlert).mockClear();
  const answers: ((answer: Response) => void)[] = [];
  const ask = () => {
    fetched.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
    return [getUserDetails(), getUserDetails()];
  };
  const before = ask();
  await waitFor(() => expect(answers).toHaveLength(2));
  fetched.mockResolvedValue(reply(200, {}));
  const clear = jest.spyOn(Storage, '_clearStorage');
  let during: Promise<unknown>[] = [];
  clear.mockImplementationOnce(async () => {
    during = ask();
    await waitFor(() => expect(answers).toHaveLength(4));
    fetched.mockResolvedValue(reply(200, {}));
    return true;
  });

  await signOutUser();
  answers.forEach((give, index) =>
    give(index % 2 ? reply(500, {}) : reply(200, { data: { id: 'u_42' } })),
  );
  await Promise.all([...before, ...during]);
  expect(store.getState().auth.user.id).toBeUndefined();
  expect(showSystemAlert).not.toHaveBeenCalled();
});

test.each([
  ['signs out', () => signOutUser()],
  ['is no longer let in', () => handleSessionExpire()],
])(
  'the badge, a begun report and who the services think this is go with somebody who %s',
  async (name, leave) => {
    jest.clearAllMocks();
    const email = 'wira@example.com';
    // Their profile may still come, and makes them known again.
    fetched.mockImplementation(async () => {
      moEngageSetUserTracking({ email });
      return reply(200, {});
    });
    await beginSession({ idToken: 'abc', refreshToken: 'r' });
    crm.start('workspace');
    moEngageSetUserTracking({ email });
    bugReports.identify('wira@example.com', 'Wira Tan');
    const leaveCrashReports = jest.spyOn(SentryService, 'unRegisterLoggedInUser');
    bugReports.setScreen('My Progress');
    draft.set({ comment: 'My teeth look odd here', pictures: ['data:image/jpeg;base64,'] });

    await leave();
    crm.trackEvent(name);
    await waitFor(() => expect(navigateTo).toHaveBeenCalled());

    expect(handleLogout).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(leaveCrashReports).toHaveBeenCalledTimes(1));
    await waitFor(() => expect(setBadgeCountAsync).toHaveBeenLastCalledWith(0));
    expect(draft.get()).toEqual({ comment: '', pictures: [] });
    expect(facts).toMatchObject({ email: '', name: '', steps: [] });
    await waitFor(() => {
      crm.syncInteractionData();
      const entries = jest
        .mocked(askService)
        .mock.calls.flatMap(([, , question]) => fieldOf(question?.body, 'entries'));
      expect(entries).toContainEqual(
        expect.objectContaining({ kind: 'logout', user: createHash(email) }),
      );
      expect(entries).toContainEqual(expect.objectContaining({ name, user: '' }));
    });
  },
);
