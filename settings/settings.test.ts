import { releaseSettings } from '../scripts/releaseCheck/releaseSettings';
import { checkAppId } from './appId';
import { decrypted, exposeSettings, readSettings } from './settings';

const machine = process.env;
beforeEach(() => {
  process.env = { ...machine, ...releaseSettings() };
});
afterAll(() => {
  process.env = machine;
});

test('a live environment needs no outside service, and a plain text becomes a ciphertext', () => {
  process.env.SENTRY_DSN = 'plain:https://key@crashes.example/1';
  const settings = readSettings();
  expect(settings.SENTRY_DSN).toMatch(/^[\w+/]+=*$/);
  expect(decrypted(settings, 'SENTRY_DSN')).toBe('https://key@crashes.example/1');

  process.env.SENTRY_DSN = settings.SENTRY_DSN;
  expect(readSettings()).toEqual(settings);
});

test.each([
  [{ API_URL: '' }, 'API_URL is missing'],
  [{ API_URL: '{backend}/v1' }, 'API_URL still has a value for development'],
  [{ API_URL: 'api.example' }, 'API_URL is no address'],
  [{ API_URL: 'https://api.example/' }, 'API_URL has a slash at its end'],
  [{ API_URL: 'http://api.example' }, 'API_URL is not encrypted'],
  [{ PLAY_STORE_LINK: 'store.example/app' }, 'PLAY_STORE_LINK is no address'],
  [{ ENVIRONMENT: 'live' }, 'ENVIRONMENT is none of dev, stg, prd'],
  [{ ENVIRONMENT: 'dev' }, 'ENVIRONMENT still has a value for development'],
  [{ ENABLE_LOG: 'true' }, 'ENABLE_LOG is for development and tests alone'],
  [{ IS_DEBUG: 'true' }, 'IS_DEBUG is for development and tests alone'],
  [{ ENABLE_RECAPTCHA: 'yes' }, 'ENABLE_RECAPTCHA is none of true, false'],
  [{ CONFIG_AES_KEY_PRODUCTION: '' }, 'CONFIG_AES_KEY_PRODUCTION is missing'],
  [{ CONFIG_AES_KEY_PRODUCTION: 'secret' }, 'CONFIG_AES_KEY_PRODUCTION is not the base64 text'],
  [
    { CONFIG_AES_KEY_PRODUCTION: 'ZGV2ZWxvcG1lbnQta2V5MQ==' },
    'CONFIG_AES_KEY_PRODUCTION still has a value for development',
  ],
  [
    { RECAPTCHA_BASE_URL: 'https://www.google.com/recaptcha' },
    "RECAPTCHA_BASE_URL is the captcha's",
  ],
  [{ SEGMENT_KEY_IOS: 'plain-key' }, "SEGMENT_KEY_IOS can't be read with CONFIG_AES_KEY_PROD"],
  // Encrypted with another key.
  [{ SENTRY_DSN: 'Pfmp3hOuhDnFtxVapzOtTddioi6eat0eyX2+T2DZLoc=' }, "SENTRY_DSN can't be read"],
  [{ SENTRY_DSN: 'plain:"https://key@crashes.example/1"' }, 'SENTRY_DSN is no address like'],
  [{ SENTRY_DSN: 'plain:https://crashes.example/1' }, 'SENTRY_DSN is no address like'],
  [{ SENTRY_DSN: 'plain:https://key@crashes.example' }, 'SENTRY_DSN is no address like'],
  [{ SENTRY_DSN: 'plain:http://key@crashes.example/1' }, 'SENTRY_DSN is not encrypted'],
  [{ APPSFLYER_LINK_HOST: 'https://a.onelink.me' }, 'APPSFLYER_LINK_HOST is no host'],
  [{ APPSFLYER_LINK_HOST: 'Dorvik.onelink.me' }, 'APPSFLYER_LINK_HOST is no host'],
  [{ APPSFLYER_APP_ID: 'plain:com.dorvik' }, "APPSFLYER_APP_ID is not the app's number"],
  [{ LINE_CHANNEL_ID: 'plain:2001234567' }, 'LINE_CHANNEL_ID is no number'],
  [{ MOENGAGE_DATA_CENTER: 'eu' }, 'MOENGAGE_DATA_CENTER is none of 1, 2'],
  [{ MOENGAGE_DATA_CENTER: '' }, 'MOENGAGE_DATA_CENTER is missing beside'],
  [{ MOENGAGE_WORKSPACE_ID: '' }, 'MOENGAGE_WORKSPACE_ID is missing beside'],
  [{ APPSFLYER_APP_ID: '' }, 'APPSFLYER_APP_ID is missing beside'],
  [{ APPSFLYER_DEV_KEY: '' }, 'APPSFLYER_DEV_KEY is missing beside'],
  [{ INTERCOM_ID: '' }, 'INTERCOM_ID is missing beside'],
  [{ INTERCOM_KEY_IOS: 'plain:android_sdk-abc' }, 'INTERCOM_KEY_IOS is no key like ios_sdk-'],
  [{ PAYMENT_PAGE_URL: 'http://pay.example/card' }, 'PAYMENT_PAGE_URL is not encrypted'],
  [{ PAYMENT_PAGE_URL: 'https://Pay.example/card' }, 'PAYMENT_PAGE_URL is not the plain address'],
  [
    { PAYMENT_PAGE_URL: 'https://pay.example/?shop=1' },
    'PAYMENT_PAGE_URL is not the plain address',
  ],
  [{ STAND_INS_URL: 'https://crm.example' }, 'STAND_INS_URL is for development alone'],
])('%j is refused by name', (given, problem) => {
  Object.assign(process.env, given);
  expect(readSettings).toThrow(`\n  ${problem}`);
});

test('the page for cards may be a folder, whose address ends with a slash', () => {
  process.env.PAYMENT_PAGE_URL = 'https://pay.example/card/';
  expect(readSettings).not.toThrow();
});

test('the app does not carry the paths of the computer that built it', () => {
  process.env.GOOGLE_SERVICES_FILE = '/home/somebody/google-services.json';
  expect(exposeSettings().settings.GOOGLE_SERVICES_FILE).toContain('somebody');
  const exposed = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  expect(exposed).toContainEqual(['EXPO_PUBLIC_GOOGLE_SERVICES_FILE', 'true']);
  expect(JSON.stringify(exposed)).not.toContain('somebody');
});

test('a release without an environment is refused', () => {
  process.env = { ...machine, NODE_ENV: 'production', APP_ENV: '' };
  expect(exposeSettings).toThrow('set APP_ENV');
  process.env.APP_ENV = 'development';
  expect(exposeSettings).not.toThrow();
});

test("a live release is refused under an id that only holds the app's place", () => {
  const check = (ENVIRONMENT: string, id: string) => () => checkAppId({ ENVIRONMENT }, id);
  expect(check('prd', 'example.dorvik.companion')).toThrow('settings/appId.js');
  expect(check('stg', 'example.dorvik.companion')).not.toThrow();
  expect(check('prd', 'com.dorvik.companion')).not.toThrow();
});
