import { waitFor } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { navigateTo } from '@/core/navigation/navigationService';
import { beginSession, isSignedIn, leaveSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { GET_USER_DETAILS_FAIL as FAIL, SIGN_OUT_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { getNetworkState } from '@/platform/device/networkState';
import { showSystemAlert } from '@/platform/modals/systemAlert';
import { crm } from '@/platform/outside/crm/crm';
import { secureStorage } from '@/platform/storage/secureStorage';

import { fetchOverHttp } from '../../../backend/testClient';
import { expireSessions, forgetRefreshTokens, startSession } from '../../../backend/sessions';
import { forgetEverything } from '../../../backend/service';
import { startBackend } from '../../../backend/server';
import { receivedRequests } from '../../../backend/received';
import type { Person } from '../../../backend/people';
import { personById } from '../../../backend/people';
import type { Failure } from '../../../backend/failures';
import { addFailure, clearFailures } from '../../../backend/failures';
import { apiCall } from './apiCall';
import type { ApiRequest } from './apiCall';
import { getUserDetails } from './CoreApi';
import { askFailedAgain } from './failedLoads';
import { resetData } from './session/resetData';
import { untilLoaded } from './untilLoaded';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/device/networkState', () => ({ getNetworkState: jest.fn() }));
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));

const alerts = () =>
  jest.mocked(showSystemAlert).mock.calls.map(([{ title, message }]) => [title, message]);

const dispatch = jest.spyOn(store, 'dispatch');
const actions = () => dispatch.mock.calls.map(([action]) => 'type' in action && action.type);

let stop = async () => {};
beforeAll(async () => {
  const backend = await startBackend({ port: 0 });
  stop = backend.stop;
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetchOverHttp as typeof fetch);
  jest.replaceProperty(AppConfig.baseApiURL, 'DEFAULT', backend.address as never);
});
afterAll(() => stop());

const signIn = async () => {
  const { idToken, refreshToken } = startSession(personById('wira') as Person);
  await beginSession({ idToken, refreshToken });
  return idToken;
};

let firstToken = '';
beforeEach(async () => {
  jest.mocked(getNetworkState).mockResolvedValue({ type: 'wifi', isConnected: true });
  forgetEverything();
  firstToken = await signIn();
  jest.clearAllMocks();
});

const TYPES = { requestType: 'ASK', successType: 'DONE', failureType: 'FAILED' };
const profile: ApiRequest = {
  API_CALL: { method: 'GET' },
  TYPES,
  url: '/users/profile',
  service: 'UMS',
  extraPayload: { messages: {}, isShowNotification: true, dispatchError: true },
};
const quietly = { messages: {}, isShowNotification: false, dispatchError: false };

const failWith = (failure: Omit<Failure, 'path'>) => addFailure({ path: '*/profile', ...failure });

const untilItIsAsked = () => waitFor(() => expect(receivedRequests('*/profile')).toHaveLength(1));

test('a success gives the body to the store and the caller', async () => {
  const answer = await apiCall(profile);
  expect(answer).toMatchObject({ data: { id: 'wira' } });
  expect(dispatch.mock.calls.map(([action]) => action)).toEqual([
    { type: 'ASK' },
    { type: 'DONE', res: answer, extraPayload: profile.extraPayload },
  ]);
  expect(alerts()).toEqual([]);
});

test('an answer that comes after the sign-out is kept from the store', async () => {
  failWith({ hang: true, times: 1 });
  const answer = apiCall(profile);
  await untilItIsAsked();
  await resetData();
  clearFailures();
  expect(await answer).toBeUndefined();
  expect(actions()).not.toContain('DONE');
});

test('a status that promises no body ends quietly', async () => {
  failWith({ status: 204, times: 1 });
  expect(await apiCall(profile)).toBeUndefined();
  expect(actions()).toEqual(['ASK']);
  expect(alerts()).toEqual([]);
});

test('of a load that fails again when it is repeated by itself, one alert is enough', async () => {
  failWith({ status: 503 });
  await untilLoaded(getUserDetails);
  expect(alerts()).toHaveLength(1);
  askFailedAgain();
  await waitFor(() => expect(actions().filter((type) => type === FAIL)).toHaveLength(2));
  expect(alerts()).toHaveLength(1);
  await getUserDetails();
  expect(alerts()).toHaveLength(2);
});

test('what the page for a lost connection says of a load is not said by an alert too', async () => {
  jest.mocked(getNetworkState).mockResolvedValue({ type: 'none', isConnected: false });
  failWith({ noAnswer: true });
  await apiCall(profile);
  expect(alerts()).toEqual([]);
  await apiCall({ ...profile, API_CALL: { ...profile.API_CALL, method: 'PUT' } });
  expect(alerts()).toHaveLength(1);
});

const wentWrong = 'Something went wrong';
const tryAgain = 'Please try again or contact your customer care.';
const failures: [string, Omit<Failure, 'path'>, [string, string][], [string, string][]][] = [
  ['no words', { status: 500 }, [[wentWrong, tryAgain]], []],
  ['no answer', { noAnswer: true }, [[wentWrong, tryAgain]], []],
  ['a message', { status: 404, body: { message: 'Not here' } }, [['Not here', '']], []],
  ['messages', { status: 400, body: { message: ['First', 'Second'] } }, [['First', '']], []],
  ['an inner message', { status: 403, body: { error: { message: 'No' } } }, [['No', '']], []],
  [
    'a code that must be shown',
    { status: 400, body: { error: { code: 'ERROR_FOUND', message: 'Sold out' } } },
    [['Sold out', '']],
    [['Sold out', '']],
  ],
  [
    'too many of one item',
    { status: 400, body: { errors: { errorCode: 'CART_ITEM_QUANTITY_EXCEEDED' } } },
    [['Item quantity reached!', 'Oops! There is a max order of 10 quantity per item.']],
    [['Item quantity reached!', 'Oops! There is a max order of 10 quantity per item.']],
  ],
];
test.each(failures)('a failure with %s', async (_name, failure, shown, shownQuietly) => {
  failWith(failure);
  expect(await apiCall(profile)).toEqual({
    error: true,
    ...(failure.status && { statusCode: failure.status, details: failure.body ?? {} }),
  });
  expect(actions()).toEqual(['ASK', 'FAILED']);
  await waitFor(() => expect(alerts()).toEqual(shown));

  jest.mocked(showSystemAlert).mockClear();
  expect(await apiCall({ ...profile, extraPayload: quietly })).toBeUndefined();
  expect(alerts()).toEqual(shownQuietly);
  expect(await Storage._retrieveUserToken()).toBe(`Bearer ${firstToken}`);
});

test('lost aligner switches and uploads are reported, without what the address carries', async () => {
  const breadcrumb = jest.spyOn(SentryService, 'addBreadcrumb');
  const error = jest.spyOn(Logger, 'error');
  await apiCall({ ...profile, url: '/none' });
  expect(breadcrumb).not.toHaveBeenCalled();
  await apiCall({ ...profile, url: '/switch-aligner?secret=1' });
  expect(breadcrumb).toHaveBeenCalledWith(
    'API failure',
    expect.stringMatching(
      /^API - http:\S+\/switch-aligner, Start Time - \d{4}-\d\d-\d\d \d\d:\d\d:\d\d [ap]m, End Time - /,
    ),
  );
  expect(String(error.mock.calls[0]?.[0])).toMatch(/GET http:\S+\/ums\/v1\/switch-aligner: 404/);
});

describe('an expired token', () => {
  const refreshes = () => actions().filter((type) => type === 'REFRESH:TOKEN:INIT').length;

  test('is refreshed once for all the requests that meet it', async () => {
    expireSessions();
    const answers = await Promise.all([1, 2, 3, 4].map(() => apiCall(profile)));
    answers.forEach((answer) => expect(answer).toMatchObject({ data: { id: 'wira' } }));
    expect(refreshes()).toBe(1);
    expect(await Storage._retrieveUserToken()).not.toBe(`Bearer ${firstToken}`);

    expireSessions();
    dispatch.mockClear();
    await apiCall(profile);
    expect(actions()).toEqual([
      'ASK',
      'FAILED',
      'REFRESH:TOKEN:INIT',
      'REFRESH:TOKEN:SUCCESS',
      'ASK',
      'DONE',
    ]);
  });

  test('that cannot be refreshed for want of an answer leaves the session alone', async () => {
    expireSessions();
    addFailure({ path: '*/auth/refresh', noAnswer: true, times: 2 });
    expect(await apiCall(profile)).toEqual({ error: true });
    await waitFor(() => expect(alerts()).toEqual([[wentWrong, tryAgain]]));
    expect(await apiCall(profile)).toMatchObject({ data: { id: 'wira' } });
  });

  test.each([
    ['*/profile', 403, '<html>Access denied</html>'],
    ['*/profile', 404, '404 page not found'],
    ['*/auth/refresh', 403, '<!DOCTYPE html><title>Just a moment...</title>'],
  ])('tells nothing where a gateway answers for %s (%i %s)', async (path, status, body) => {
    expireSessions();
    addFailure({ path, status, body, times: 1 });
    expect(await apiCall(profile)).toEqual({ error: true, statusCode: 503 });
    expect(await apiCall(profile)).toMatchObject({ data: { id: 'wira' } });
  });

  test('whose renewal was lost on its way back ends the session, and nothing else is said to have gone wrong', async () => {
    expireSessions();
    addFailure({ path: '*/auth/refresh', afterWork: true, noAnswer: true, times: 1 });
    await apiCall(profile);
    await sessionEnded();
  });

  test('whose refresh is refused ends the session, once', async () => {
    expireSessions();
    forgetRefreshTokens();
    const answers = await Promise.all([1, 2, 3].map(() => apiCall(profile)));
    expect(answers[0]).toMatchObject({ error: true, statusCode: 401 });
    await sessionEnded();
    expect(refreshes()).toBe(1);
  });

  test('that is refreshed during a sign-out signs nobody in again', async () => {
    expireSessions();
    addFailure({ path: '*/auth/refresh', hang: true, times: 1 });
    const late = apiCall(profile);
    while (!refreshes()) await new Promise(setImmediate);
    await Storage._clearStorage();
    store.dispatch({ type: SIGN_OUT_SUCCESS });
    clearFailures();
    expect(await late).toBeUndefined();
    expect([await Storage._retrieveUserToken(), store.getState().auth.token]).toEqual([null, null]);
    expect([alerts(), jest.mocked(navigateTo).mock.calls]).toEqual([[], []]);
  });

  test('repeats nothing as the next person', async () => {
    expireSessions();
    addFailure({ path: '*/auth/refresh', hang: true, times: 1 });
    const edit = apiCall({ ...profile, API_CALL: { method: 'PATCH', data: { firstName: 'Mei' } } });
    while (!refreshes()) await new Promise(setImmediate);
    leaveSession();
    const token = await signIn();
    clearFailures();
    expect(await edit).toBeUndefined();
    expect(receivedRequests('*/profile')).toHaveLength(1);
    expect(await Storage._retrieveUserToken()).toBe(`Bearer ${token}`);
  });

  test('whose keychain cannot be read for a moment leaves the session alone', async () => {
    expireSessions();
    const read = jest.spyOn(secureStorage, 'getItem').mockRejectedValue(new Error('locked'));
    expect(await apiCall(profile)).toEqual({ error: true });
    read.mockRestore();
    expect(await apiCall(profile)).toMatchObject({ data: { id: 'wira' } });
  });

  test('that another window has renewed is taken from there', async () => {
    expireSessions();
    const { idToken } = startSession(personById('wira') as Person);
    await Storage._storeUserTokenAsync(idToken);
    expect(await apiCall(profile)).toMatchObject({ data: { id: 'wira' } });
    expect([refreshes(), store.getState().auth.token]).toEqual([0, idToken]);
  });

  test('that stays expired after a refresh is not refreshed again', async () => {
    failWith({ status: 401, body: { message: 'The incoming token has expired' } });
    await apiCall(profile);
    await sessionEnded();
    expect(refreshes()).toBe(1);
  });
});

const sessionEnded = async (
  shown = [['Session Expired', 'It looks like your session has expired. Please login again']],
) => {
  while (!jest.mocked(navigateTo).mock.calls.length) await new Promise(setImmediate);
  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    ['AuthLoading', { shouldShowNotification: false }],
  ]);
  expect(alerts()).toEqual(shown);
  expect(actions().filter((type) => type === 'STORE:RESET')).toHaveLength(1);
  expect(await Storage._retrieveUserToken()).toBeNull();
  expect(await Storage.retrieveRefreshToken()).toBeNull();
};

describe('a refused token', () => {
  test.each([
    ['with an alert', 401, { message: 'Unauthorized' }, undefined],
    ['with an alert', 401, '<html>401 Authorization Required</html>', undefined],
    ['with an alert', 403, { message: 'Forbidden resource' }, undefined],
    ['silently', 401, { message: 'access denied' }, []],
  ])('ends the session %s (%i %j)', async (_how, status, body, shown) => {
    failWith({ status, body });
    await Promise.all([apiCall(profile), apiCall(profile)]);
    await sessionEnded(shown);
  });

  test('is not told of again by the requests that follow', async () => {
    await beginSession({ idToken: 'junk', refreshToken: 'r' });
    await apiCall(profile);
    await sessionEnded();
    expect(await apiCall(profile)).toMatchObject({ statusCode: 401 });
    await sessionEnded();
  });

  test('that is no longer the stored one ends nothing, and the request goes out with that', async () => {
    failWith({ status: 401, body: { message: 'Unauthorized' }, hang: true, times: 1 });
    const late = apiCall(profile);
    await untilItIsAsked();
    const token = await signIn();
    clearFailures();
    expect(await late).toMatchObject({ data: { id: 'wira' } });
    expect(await Storage._retrieveUserToken()).toBe(`Bearer ${token}`);
    expect(navigateTo).not.toHaveBeenCalled();
  });

  test('is answered once the person is signed out, whatever is still to be cleared up', async () => {
    const never = new Promise<never>(() => {});
    jest.spyOn(crm, 'logout').mockReturnValueOnce(never as never);
    jest.spyOn(Storage, '_clearStorage').mockReturnValueOnce(never);
    failWith({ status: 401, body: { message: 'Unauthorized' } });
    expect(await apiCall(profile)).toMatchObject({ statusCode: 401 });
    expect(isSignedIn()).toBe(false);
  });
});
