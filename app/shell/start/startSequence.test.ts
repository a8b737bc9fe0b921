import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import { sendHttp } from '@/core/requests/httpClient';
import type { HttpRequest } from '@/core/requests/httpClient';
import { beginSession } from '@/core/requests/session/session';
import { handleSessionExpire, sessionIsCleared } from '@/core/requests/session/sessionEnd';
import { Storage } from '@/core/storage/Storage';
import {
  GET_USER_DETAILS_SUCCESS,
  SET_BLOG_WEBVIEW,
  SIGN_OUT_SUCCESS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { getLanguage } from '@/localization/translations';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import { takeLaunchNotification } from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';

import { createStartRouter } from './startSequence';
import type { Target } from './target';

jest.mock('@/core/logging/Logger', () => ({ Logger: { log: jest.fn(), error: jest.fn() } }));
jest.mock('@/core/navigation/navigationService', () => ({
  resetRoot: jest.fn(),
  navigateTo: jest.fn(),
}));
jest.mock('@/core/requests/httpClient', () => ({
  ...jest.requireActual('@/core/requests/httpClient'),
  sendHttp: jest.fn(),
}));
jest.mock('@/platform/notifications/localNotifications', () => ({
  ...jest.requireActual('@/platform/notifications/localNotifications'),
  takeLaunchNotification: jest.fn(async () => null),
}));

const user = { id: 'u_42', email: 'a@example.com', roles: ['PATIENT'], syncedToMoEngage: true };
const treatment = {
  treatment_status: 'INPROGRESS',
  clubbed_ids: [11, 12],
  upcoming_treatment: { id: 13 },
};

type Replies = Record<string, unknown>;
const patient: Replies = {
  '/users/profile': { data: user },
  '/treatment/v2/my?': treatment,
  '/treatment/appointments?': [],
  '/feature-status': { is_feature_enabled: false },
};
const japan = { '/json': { status: 'success', countryCode: 'JP', country: 'Japan' } };

/** Answers by a part of the address; what is not named fails, and SILENCE never comes. */
const SILENCE = Symbol('silence');
const serve = (replies: Replies) =>
  jest.mocked(sendHttp).mockImplementation(({ url }: HttpRequest) => {
    const found = Object.entries(replies).find(([part]) => url.includes(part));
    if (found?.[1] === SILENCE) return new Promise(() => {});
    return Promise.resolve(found ? { status: 200, body: found[1] } : { status: 500, body: {} });
  });

const asked = () => jest.mocked(sendHttp).mock.calls.map(([{ url }]) => url);
const landings = () => jest.mocked(resetRoot).mock.calls.map(([routes]) => routes);

const open = (target: Target = {}, mayReadLaunch = true) => {
  const router = createStartRouter(async () => 'token');
  router.lead(target, mayReadLaunch);
  return router;
};

/** Runs until the router has led somewhere, and gives the name of the screen. */
const landed = async () => {
  for (let turn = 0; turn < 400 && landings().length === 0; turn += 1)
    await jest.advanceTimersByTimeAsync(50);
  return JSON.stringify(landings()[0]?.at(-1) ?? {}).match(/"name":"(\w+)"(?!.*"name")/)?.[1];
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  await Storage._clearStorage();
  await Storage._storeOnboardingDisplayedStatus();
  await Storage._storeDataItem('privacy_policy_accepted', true);
  await deviceStorage.removeItem('@language');
  serve(patient);
});
afterEach(() => jest.useRealTimers());

test('a first start chooses the language and asks the shop of that country', async () => {
  await deviceStorage.removeItem('isOnboardingDisplayed');
  serve(japan);
  open();
  expect(await landed()).toBe('OnBoarding');
  expect([getLanguage(), await Storage._retrieveLanguage()]).toEqual(['en-JP', 'en-JP']);
  const [, catalogue, ...others] = asked();
  expect(catalogue).toContain('/product-catalogue?countrycode=JP&locale=jp-en');
  expect(others.filter((url) => !url.includes('/product-catalogue/tags'))).toEqual([]);
});

describe('somebody who is signed in', () => {
  beforeEach(async () => {
    await beginSession({ idToken: 'token', refreshToken: 'r' });
    await Storage._storeLanguage('th');
  });

  test('reads their own language, and sees the home tab with all their treatments asked for', async () => {
    store.dispatch({ type: SET_BLOG_WEBVIEW, payload: { visible: true, url: 'u' } });
    open();
    expect(await landed()).toBe('NewHome');
    expect(getLanguage()).toBe('th');
    expect(asked().join(' ')).toContain('/treatment/appointments?treatmentIds=11,12,13');
    expect(asked().join(' ')).toContain('/users/activity/pending?user_id=u_42');
    expect(store.getState().auth.blog_webview.visible).toBe(false);
  });

  describe('and wears aligners', () => {
    const wearing = { ...patient, '/treatment/v2/my?': { ...treatment, id: 11 } };
    const onWebsite = { '/feature-status': { is_feature_enabled: true } };

    test.each([
      ['home, which shows the timer', {}, {}, true],
      ['home, whose timer has moved to the website', {}, onWebsite, false],
      ['another screen', { screen: 'cart' }, {}, false],
    ])('has the wear time asked for ahead of %s, or not', async (_, target, replies, isAsked) => {
      serve({ ...wearing, ...replies });
      open(target);
      await landed();
      expect(asked().some((url) => url.includes('/11/wear-time-log'))).toBe(isAsked);
    });

    test('is not kept from home by a timer that does not answer', async () => {
      serve({ ...wearing, '/wear-time-log': SILENCE });
      const start = Date.now();
      open();
      expect(await landed()).toBe('NewHome');
      expect(Date.now() - start).toBeLessThan(1000);
    });
  });

  test('is who the server says, not who was saved', async () => {
    const saved = { id: 'u_41', roles: ['DOCTOR'] };
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: saved } });
    open({ screen: 'treatment-monitoring-userId=u_42' });
    expect(await landed()).toBe('TMHome');
    expect(await Storage._retrieveUserToken()).toBe('Bearer token');
  });

  test('waits for the answer that moves the treatment pages to the website', async () => {
    let answer = (_: unknown) => {};
    const slow = new Promise((resolve) => (answer = resolve));
    const reply = jest.mocked(sendHttp).getMockImplementation();
    jest.mocked(sendHttp).mockImplementation(async (request) => {
      if (request.url.includes('/feature-status')) await slow;
      return reply?.(request) ?? { status: 500, body: {} };
    });
    open({ screen: 'my-progress' });
    await jest.advanceTimersByTimeAsync(3000);
    expect(landings()).toEqual([]);
    patient['/feature-status'] = { is_feature_enabled: true };
    answer(undefined);
    expect(await landed()).toBe('NewHome');
    patient['/feature-status'] = { is_feature_enabled: false };
  });

  test('is let in by a server that never answers', async () => {
    serve({ '': SILENCE });
    const start = Date.now();
    open({ screen: 'cart' });
    expect(await landed()).toBe('Cart');
    expect(Date.now() - start).toBeLessThan(15_000);
  });

  test('goes where the newest tap leads, also while the first is under way', async () => {
    const router = open({ type: 'LUMSTAGE_ALIGNER_SWITCH' });
    router.lead({ screen: 'cart' }, true);
    expect(await landed()).toBe('Cart');
    expect(landings()).toHaveLength(1);
  });

  test('comes to the sign-in of a link that is opened as their session ends', async () => {
    const refusal = { status: 401, body: { message: 'Unauthorized' } };
    jest.mocked(sendHttp).mockResolvedValue(refusal);
    const clearStorage = Storage._clearStorage;
    jest.spyOn(Storage, '_clearStorage').mockImplementationOnce(async () => {
      router.lead({ screen: 'my-progress' }, true);
      await new Promise((resolve) => setTimeout(resolve, 500));
      return clearStorage();
    });
    const router = open();
    jest.mocked(navigateTo).mockImplementationOnce(() => {
      expect(landings()).toEqual([]);
      router.lead({}, false);
    });
    expect(await landed()).toBe('AuthenticationScreen');
    expect(navigateTo).toHaveBeenCalledTimes(1);
  });

  test('comes to the sign-in where their session ends as the page of a link is looked up', async () => {
    serve({ ...patient, '/treatment/v2/my?': { treatment_status: 'PENDING' } });
    const reply = jest.mocked(sendHttp).getMockImplementation();
    jest.mocked(sendHttp).mockImplementation(async (request) => {
      if (request.url.endsWith('/users/feature')) {
        await handleSessionExpire();
        await sessionIsCleared();
        router.lead({}, false);
      }
      return reply?.(request) ?? { status: 500, body: {} };
    });
    const router = open({ screen: 'treatment-monitoring' });
    expect(await landed()).toBe('AuthenticationScreen');
  });

  test('is not led anywhere once they have left the router', async () => {
    open().close();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(landings()).toEqual([]);
  });
});

test('what is tapped just before the usual first screen opens is followed', async () => {
  const router = open();
  jest.spyOn(Storage, '_retrieveOnboardingDisplayedStatus').mockImplementationOnce(async () => {
    router.lead({ screen: 'cart' }, true);
    return 'true';
  });
  expect(await landed()).toBe('Cart');
});

test('a page of reviews stays over the router until another tap', async () => {
  const reviews = (url: string) => ({
    type: 'REVIEW_COLLECTION',
    notification: { data: { url, ids: '["r1"]' } },
  });
  const router = open(reviews('http://localhost:4000/website/reviews/1'));
  await jest.advanceTimersByTimeAsync(15_000);
  const page = () => store.getState().auth.shop_webview;
  expect(page()).toMatchObject({ visible: true, url: 'http://localhost:4000/website/reviews/1' });
  router.lead(reviews('http://localhost:4000/website/reviews/2'), true);
  await jest.advanceTimersByTimeAsync(10);
  expect(page().url).toBe('http://localhost:4000/website/reviews/2');
  expect(landings()).toEqual([]);

  router.lead({ screen: 'cart' }, true);
  expect(await landed()).toBe('Cart');
  expect(page()).toMatchObject({ visible: false, isReviewCollection: false });
});

test('the notification that launched the app is followed, unless something else is asked for', async () => {
  const launch = { id: '1', title: '', body: '', data: { screen: 'cart' } };
  jest.mocked(takeLaunchNotification).mockResolvedValue(launch);
  open();
  expect(await landed()).toBe('Cart');
  for (const [target, mayRead] of [
    [{}, false],
    [{ screen: 'shop' }, true],
  ] as const) {
    jest.mocked(resetRoot).mockClear();
    open(target, mayRead);
    expect(await landed()).not.toBe('Cart');
  }
  expect(takeLaunchNotification).toHaveBeenCalledTimes(1);
  jest.mocked(takeLaunchNotification).mockResolvedValue(null);
});

test("the chat's own message opens the chat of the person who is signed in, over the home screen", async () => {
  const launch = { id: '1', title: '', body: '', data: { aps: {} } };
  jest.mocked(takeLaunchNotification).mockResolvedValue(launch);
  jest.spyOn(messenger, 'isOwnPush').mockResolvedValue(true);
  const openChat = jest.spyOn(messenger, 'open').mockImplementation();
  open();
  expect(await landed()).not.toBe('NewHome');
  expect(openChat).not.toHaveBeenCalled();

  jest.mocked(resetRoot).mockClear();
  await beginSession({ idToken: 'token', refreshToken: 'refresh' });
  serve({ ...patient, '/treatment/v2/my?': { ...treatment, employee: { id: 'e1' } } });
  open();
  expect(await landed()).toBe('NewHome');
  expect(openChat).toHaveBeenCalledTimes(1);
  jest.mocked(takeLaunchNotification).mockResolvedValue(null);
});
