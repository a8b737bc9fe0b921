import { act, renderHook } from '@testing-library/react-native';

import { logEvent } from '@/core/analytics/analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { isRetainerScreenEnabledForUser } from '@/core/featureFlags/retainerScreen';
import { Logger } from '@/core/logging/Logger';
import { getAuthTokenForSkyTrail, reportErrorForSkyTrail } from '@/core/requests/CoreApi';
import { GET_USER_DETAILS_SUCCESS, STORE_COUNTRY } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { openInAppBrowser } from '@/platform/webPages/inAppBrowser';
import { openLink } from '@/platform/sharing/sharing';

import { JAPAN_SHOP_URL, WEBSITE_BASE_URL } from './externalUrls';
import { PageTypes, openSkyTrail } from './openSkyTrail';
import { checkShopifyRedirection, generateUrlForExternalBrowser } from './shopRedirect';
import { useAuthHook } from './skyTrailToken';

jest.mock('@/core/logging/Logger', () => ({ Logger: { log: jest.fn(), error: jest.fn() } }));
jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/core/requests/CoreApi', () => ({
  getAuthTokenForSkyTrail: jest.fn(),
  reportErrorForSkyTrail: jest.fn(),
}));
jest.mock('@/core/featureFlags/OptimizelyManager', () => ({
  OptimizelyManager: { isFeatureEnabled: jest.fn(() => false) },
}));
jest.mock('@/platform/device/deviceFacts', () => ({
  ...jest.requireActual('@/platform/device/deviceFacts'),
  getUniqueDeviceId: async () => 'this-phone',
}));
jest.mock('@/platform/webPages/inAppBrowser', () => ({ openInAppBrowser: jest.fn() }));
jest.mock('@/platform/sharing/sharing', () => ({ openLink: jest.fn() }));

const setPerson = (countryCode: string, user: object = {}) => {
  store.dispatch({
    type: STORE_COUNTRY,
    country: { status: 'success', countryCode, country: `Country ${countryCode}` },
  });
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: user } });
};

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.requestIdleCallback = ((run: () => void) => setTimeout(run, 0)) as never;
});

describe('the token', () => {
  const getToken = async () => {
    const { result } = renderHook(useAuthHook);
    let token: string | undefined;
    await act(async () => {
      token = await result.current.getAuthToken();
    });
    expect(result.current.loading).toBe(false);
    return token;
  };

  test('comes as the server gave it', async () => {
    jest.mocked(getAuthTokenForSkyTrail).mockResolvedValue({ data: { token: 'a+b' } });
    expect(await getToken()).toBe('a+b');
    expect(reportErrorForSkyTrail).not.toHaveBeenCalled();
  });

  test('that does not come is reported, without any other token', async () => {
    const details = { message: 'No route to https://api.example/x?token=secret' };
    jest.mocked(getAuthTokenForSkyTrail).mockResolvedValue({ error: true, details });
    expect(await getToken()).toBeUndefined();
    expect(reportErrorForSkyTrail).toHaveBeenCalledWith({
      scope: 'AUTH_TOKEN_GENERATE',
      message: '{"error":true,"details":{"message":"No route to https://api.example/x"}}',
    });
    jest.mocked(getAuthTokenForSkyTrail).mockRejectedValue(new Error('broken'));
    expect(await getToken()).toBeUndefined();
  });
});

describe('the treatment pages', () => {
  const shown = () => store.getState().auth.skyTrail_webview;

  test.each([
    ['VN', 'en', 'vn-vi'],
    ['HK', 'zh_HK', 'hk-zh'],
    ['KR', 'en', 'sg-en'],
    ['SG', undefined, 'sg-en'],
  ])('for %s in %s are those of %s', async (country, language, locale) => {
    await openSkyTrail(country, language, 'a+b');
    expect(shown()).toMatchObject({
      visible: true,
      url: `${WEBSITE_BASE_URL}/${locale}/sky-trail/treatment-overview?token=a%2Bb&page_type=aligner`,
    });
  });

  test('open without a token too', async () => {
    await openSkyTrail('SG', 'en', undefined, true, PageTypes.RETAINER);
    expect(shown().url).toMatch(/\?token=&page_type=retainer&show_wear_time_info=true$/);
  });

  test('on Android open in a browser: over the app, beside it, or at last without the token', async () => {
    jest.replaceProperty(AppConfig, 'IS_ANDROID', true as never);
    const page = `${WEBSITE_BASE_URL}/sg-en/sky-trail/treatment-overview`;
    const whole = expect.stringMatching(/\?token=secret&.*platform=android$/);
    await openSkyTrail('SG', 'en', 'secret');
    expect(openInAppBrowser).toHaveBeenCalledWith(whole, '#005AE2');
    expect(openLink).not.toHaveBeenCalled();

    jest.mocked(openInAppBrowser).mockRejectedValue(new Error('There is no browser.'));
    await openSkyTrail('SG', 'en', 'secret');
    expect(jest.mocked(openLink).mock.calls).toEqual([[whole]]);
    expect(logEvent).not.toHaveBeenCalled();

    jest.mocked(openLink).mockRejectedValue(new Error(`Cannot open ${page}?token=secret`));
    await openSkyTrail('SG', 'en', 'secret');
    expect(jest.mocked(openLink).mock.calls.slice(1)).toEqual([[whole], [page]]);
    expect(logEvent).toHaveBeenCalledWith('skytrail_login_without_token');
    expect(String(jest.mocked(Logger.error).mock.lastCall?.[0])).not.toContain('secret');
    jest.restoreAllMocks();
  });
});

test('the web shop takes the place of the shop in Japan, and where its flag is on', () => {
  setPerson('JP');
  expect(checkShopifyRedirection()).toBe(true);
  setPerson('SG', { id: 'a', countryId: 'JP' });
  expect(checkShopifyRedirection()).toBe(true);
  expect(OptimizelyManager.isFeatureEnabled).not.toHaveBeenCalled();

  const flag = 'shopify_integration_enabled';
  const attributes = { user_country: 'Country SG' };
  setPerson('SG', { id: 'a', countryId: 'SG' });
  expect(checkShopifyRedirection()).toBe(false);
  expect(OptimizelyManager.isFeatureEnabled).toHaveBeenLastCalledWith(flag, 'a', attributes);
  setPerson('SG');
  checkShopifyRedirection();
  expect(OptimizelyManager.isFeatureEnabled).toHaveBeenLastCalledWith(
    flag,
    'this-phone',
    attributes,
  );
});

test.each([
  ['shop', 'VN', { id: 'a', countryId: 'VN', language: 'en' }, '/vn-vi/shopall'],
  ['shop', 'TH', { id: 'a', countryId: 'TH', language: 'th' }, '/sg-en/shopall'],
  ['warranty', 'TW', { id: 'a', countryId: 'TW', language: 'en' }, '/sg-en/warranty-activation'],
  ['warranty', 'TW', { id: 'a', countryId: 'TW', language: 'zh_TW' }, '/tw-zh/warranty-activation'],
  ['info', 'SG', {}, '/aligners'],
] as const)('the website\'s page "%s" in %s for %j is %s', (kind, country, user, path) => {
  setPerson(country, user);
  expect(generateUrlForExternalBrowser(kind)).toBe(WEBSITE_BASE_URL + path);
});

test('Japan has one page for everything a guest asks for', () => {
  setPerson('JP');
  expect(generateUrlForExternalBrowser('warranty')).toBe(JAPAN_SHOP_URL);
  setPerson('SG', { id: 'a', countryId: 'JP', language: 'ja' });
  expect(generateUrlForExternalBrowser('shop')).toBe(JAPAN_SHOP_URL);
});

test.each([
  [undefined, false],
  [{ opportunity_type: 'AFTER_SALES', treatment_status: 'PENDING' }, false],
  [{ opportunity_type: 'AFTER_SALES', treatment_status: 'PENDING', upcoming_treatment: {} }, true],
  [{ opportunity_type: 'AFTER_SALES', treatment_status: 'INPROGRESS' }, true],
  [{ opportunity_type: 'REFINEMENT', treatment_status: 'PENDING' }, true],
  [{ treatment_status: 'COMPLETED' }, false],
])('for the treatment %j the retainers show: %s', (treatment, isShown) => {
  expect(isRetainerScreenEnabledForUser(treatment)).toBe(isShown);
});
