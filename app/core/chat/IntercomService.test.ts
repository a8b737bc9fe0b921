import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import { getIntercomJWT, linkWithIntercom } from '@/core/requests/CoreApi';
import { getIsChatRemoved } from '@/core/treatment/rights';
import {
  GET_TREATMENT_SUCCESS,
  GET_USER_DETAILS_SUCCESS,
  STORE_RESET,
  USER_LOGIN_SUCCESS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { messenger } from '@/platform/outside/messenger/messenger';
import * as notifications from '@/platform/notifications/localNotifications';
import * as sharing from '@/platform/sharing/sharing';

import { connectMessenger } from './connectMessenger';
import { IntercomService } from './IntercomService';

jest.mock('@/core/requests/CoreApi', () => ({
  getIntercomJWT: jest.fn(),
  linkWithIntercom: jest.fn(),
}));
jest.mock('@/core/navigation/navigationService');

const calls: string[] = [];
jest
  .spyOn(messenger, 'login')
  .mockImplementation(
    ({ email, userId }, token) => void calls.push(`login ${email} ${userId} ${token}`),
  );
const updateUser = jest
  .spyOn(messenger, 'updateUser')
  .mockImplementation(() => void calls.push('attributes'));
jest.spyOn(messenger, 'setPushToken').mockImplementation(() => void calls.push('push token'));
let renewToken = (_token: string) => {};
jest.spyOn(notifications, 'onNewPushToken').mockImplementation((listener) => {
  renewToken = listener;
  return () => {};
});
const open = jest.spyOn(messenger, 'open').mockImplementation();
const logError = jest.spyOn(Logger, 'error').mockImplementation();

const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  jest.clearAllMocks();
  calls.length = 0;
});

const user = { id: 'p1', email: 'wira@dorvik.example', firstName: 'Wira', lastName: 'Tan' };
const treatment = {
  id: 7,
  employee: { id: 'e1' },
  doctor: { first_name: 'Mei', clinic: 'Orchard' },
};

it('signs in with the proof of who it is', async () => {
  jest.mocked(getIntercomJWT).mockResolvedValue({ data: { token: 'jwt' } });
  await IntercomService.registerIdentifiedUser(user, treatment, 'zh_hk');
  expect(calls).toEqual(['login wira@dorvik.example p1 jwt', 'attributes', 'push token']);
  expect(updateUser.mock.calls[0]?.[0]).toMatchObject({
    name: 'WiraTan',
    languageOverride: 'zh_hk',
    customAttributes: {
      salesforce_owner_name: '',
      doctor_name: 'Mei',
      clinic_name: 'Orchard',
      treatment_link: expect.stringMatching(/\/#\/treatment\/edit\/7\/view$/),
    },
  });
});

it('hands on a renewed push token while somebody is signed in', () => {
  store.dispatch({ type: USER_LOGIN_SUCCESS, res: { data: { idToken: 'a', refreshToken: 'b' } } });
  renewToken('renewed');
  expect(calls).toEqual(['push token']);
  store.dispatch({ type: STORE_RESET });
  renewToken('renewed again');
  expect(calls).toEqual(['push token']);
});

it.each([[undefined], [{ error: true as const }], [{ data: { token: undefined } }]])(
  'signs nobody in for the answer %j',
  async (answer) => {
    jest.mocked(getIntercomJWT).mockResolvedValue(answer);
    await IntercomService.registerIdentifiedUser(user, treatment, 'en');
    expect(calls).toEqual([]);
    expect(logError).toHaveBeenCalledTimes(1);
  },
);

it('says nothing more of whoever has left meanwhile, nor of them to the next person', async () => {
  jest.mocked(getIntercomJWT).mockResolvedValue({ data: { token: 'jwt' } });
  const waits: [jest.Mock | jest.SpyInstance, unknown, string[]][] = [
    [jest.mocked(linkWithIntercom), undefined, []],
    [jest.mocked(getIntercomJWT), { data: { token: 'jwt' } }, []],
    [
      jest.spyOn(notifications, 'getPushToken'),
      'token',
      ['login wira@dorvik.example p1 jwt', 'attributes'],
    ],
  ];
  for (const [wait, answer, told] of waits) {
    calls.length = 0;
    wait.mockImplementationOnce(async () => {
      store.dispatch({ type: STORE_RESET });
      return answer;
    });
    await connectMessenger(user, treatment);
    await settle();
    expect(calls).toEqual(told);
  }
  expect(logError).not.toHaveBeenCalled();
});

it('signs in whoever wants to chat and is not yet, once there is a care team', async () => {
  const isKnown = jest.spyOn(messenger, 'isSignedIn').mockReturnValue(false);
  jest.mocked(getIntercomJWT).mockResolvedValue({ data: { token: 'jwt' } });
  const press = async () => {
    calls.length = 0;
    IntercomService.displayMessenger();
    await settle();
    return calls;
  };
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: user } });
  expect(await press()).toEqual([]);
  store.dispatch({ type: GET_TREATMENT_SUCCESS, res: treatment });
  const customAttributes = { retainer_flow: true };
  IntercomService.updateUser({ customAttributes });
  expect(await press()).toContain('login wira@dorvik.example p1 jwt');
  expect(updateUser).toHaveBeenLastCalledWith({ customAttributes });
  isKnown.mockReturnValue(true);
  expect(await press()).toEqual([]);
  store.dispatch({ type: STORE_RESET });
  isKnown.mockReturnValue(false);
  expect(await press()).toEqual([]);
});

it('asks once for whoever presses while they are being signed in, and anew where that fails', async () => {
  jest.spyOn(messenger, 'isSignedIn').mockImplementation(() => calls.length > 0);
  const answers: ((answer?: { data: { token: string } }) => void)[] = [];
  jest
    .mocked(getIntercomJWT)
    .mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const press = () => {
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: user } });
    store.dispatch({ type: GET_TREATMENT_SUCCESS, res: treatment });
    IntercomService.displayMessenger();
    return settle();
  };
  void connectMessenger(user, treatment);
  await press();
  await press();
  expect(linkWithIntercom).toHaveBeenCalledTimes(1);
  expect(answers).toHaveLength(1);
  answers[0]?.();
  await settle();
  expect(answers).toHaveLength(2);

  // The next person does not wait for that.
  store.dispatch({ type: STORE_RESET });
  await press();
  expect(answers).toHaveLength(3);
  answers.forEach((answer) => answer({ data: { token: 'jwt' } }));
  await settle();
  expect(calls.filter((call) => call.startsWith('login'))).toHaveLength(1);
  store.dispatch({ type: STORE_RESET });
});

it('leads people in Japan to LINE, never to the messenger', async () => {
  const canOpenLink = jest.spyOn(sharing, 'canOpenLink').mockResolvedValueOnce(true);
  const openLink = jest.spyOn(sharing, 'openLink').mockResolvedValue();
  const signIn = (countryId: string) =>
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { ...user, countryId } } });
  signIn('JP');
  IntercomService.displayMessenger();
  await settle();
  expect(openLink).toHaveBeenCalledTimes(1);

  canOpenLink.mockResolvedValueOnce(false);
  IntercomService.displayMessenger();
  await settle();
  expect(openLink).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();

  signIn('SG');
  IntercomService.displayMessenger();
  expect(open).toHaveBeenCalledTimes(1);
});

it('signs nobody in where the build has no chat, and shows how else to write', async () => {
  jest.replaceProperty(process.env, 'EXPO_PUBLIC_STAND_INS_URL', '');
  await IntercomService.registerIdentifiedUser(user, treatment, 'en');
  expect(getIntercomJWT).not.toHaveBeenCalled();

  IntercomService.displayMessenger();
  expect(open).not.toHaveBeenCalled();
  expect(navigateTo).toHaveBeenCalledWith('ContactUs');
  expect(['SG', 'JP'].map((countryId) => getIsChatRemoved([], { countryId }))).toEqual([
    true,
    false,
  ]);
});
