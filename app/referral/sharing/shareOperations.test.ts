/*
 * Checks which address, share content or callback comes out of the sharing functions for a given
 * phone and its apps. The platform modules are mocked, so nothing is really opened, copied or
 * downloaded. The tests set the system in the shared `AppConfig` object, run a function and read
 * the recorded calls, since most failures are swallowed and would not show as a rejection.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { deleteFile, readBase64 } from '@/platform/files/files';
import { shareToApp } from '@/platform/sharing/shareToApp';
import { canOpenLink, copyText, isAppInstalled, openLink } from '@/platform/sharing/sharing';

import {
  checkInstalledApps,
  convertImageToBase64,
  handleGenericShare,
  handleShareToLine,
  shareToWhatsApp,
} from './shareOperations';
import type { ShareTarget } from './shareOperations';

// Starts empty and is filled by `on`. The functions read the flags when they are called, so a test
// can change the system after the import.
jest.mock('@/core/config/AppConfig', () => ({ AppConfig: {} }));
// Each setting gives back its own name, which is why the expected addresses contain words such as
// LINE_SHARE_URL.
jest.mock('@/core/config/buildSettings', () => ({ buildSetting: (name: string) => name }));
jest.mock('@/platform/sharing/shareToApp', () => ({ shareToApp: jest.fn() }));
jest.mock('@/platform/sharing/sharing', () => ({
  canOpenLink: jest.fn(),
  copyText: jest.fn(),
  isAppInstalled: jest.fn(),
  openLink: jest.fn(),
}));
jest.mock('@/platform/files/files', () => ({
  downloadToCache: async () => 'file',
  readBase64: jest.fn(),
  deleteFile: jest.fn(),
}));

/**
 * Both hold characters with a meaning in an address (&, ? and #), so a forgotten encoding would
 * show in the results.
 */
const [text, url] = ['A&B', 'l?x#1'];
const record = { social_share_text: text, url };
const displayToastAfterCopy = jest.fn();

/**
 * Sets both flags each time, so choosing one system switches the other off.
 */
const on = (os: string) =>
  Object.assign(AppConfig, { IS_IOS: os === 'ios', IS_ANDROID: os === 'android' });
/**
 * By default the app takes no picture, and the banner data then goes unused.
 */
const share = (shareApp: ShareTarget, imageSupported = false, base64Image = 'data') =>
  handleGenericShare(
    { shareApp, imageSupported, url, base64Image, shareText: text },
    { displayToastAfterCopy },
  );

beforeEach(() => {
  // Clears the recorded calls but keeps implementations, so copying has to be made to succeed
  // again after a test that rejects it.
  jest.clearAllMocks();
  jest.mocked(copyText).mockResolvedValue();
});

// 'A&B' is encoded as A%26B, the space between as %20 and 'l?x#1' as l%3Fx%231. `canOpenLink`
// gives one answer to whatever is asked, and each case must open exactly one address.
test.each([
  ['android', true, 'LINE_SHARE_URL/R/share?text=A%26B%20l%3Fx%231', () => share('line')],
  ['android', true, 'sms:?&body=A%26B%20%2Cl%3Fx%231%20', () => share('sms')],
  ['ios', true, 'sms:&body=A%26B%20l%3Fx%231', () => share('sms')],
  ['ios', true, 'whatsapp://send?text=A%26B%20l%3Fx%231', () => share('whatsapp')],
  ['ios', true, 'whatsapp://send?text=A%26Bl%3Fx%231', () => shareToWhatsApp(record, '')],
  ['ios', false, 'WHATSAPP_APP_STORE_LINK', () => share('whatsapp')],
  ['android', false, 'market://details?id=com.whatsapp', () => shareToWhatsApp(record, '')],
  ['ios', false, 'APP_STORE_APPS_URL/id443904275', () => handleShareToLine(record)],
  [
    'android',
    false,
    'LINE_SHARE_URL/R/share?text=A%26B%20l%3Fx%231',
    () => handleShareToLine(record),
  ],
])('on %s, app installed %s, opens %s', async (os, isInstalled, address, act) => {
  on(os);
  jest.mocked(canOpenLink).mockResolvedValue(isInstalled);
  await act();
  expect(jest.mocked(openLink).mock.calls).toEqual([[address]]);
});

const message = 'A&B l?x#1';
const image = { data: 'data', type: 'image/png', fileName: 'referral_banner' };
// An empty banner leaves `image` undefined, which `toEqual` treats like a missing key, so the
// WhatsApp case does not list it.
test.each([
  ['ios', 'facebook', true, 'data', { image }],
  ['android', 'facebook', true, 'data', { message, image, forceDialog: true }],
  ['android', 'whatsapp', true, '', { message, forceDialog: true }],
  ['ios', 'messenger', false, 'data', { message: text, link: url }],
  ['android', 'messenger', false, 'data', { message }],
] as const)('on %s %s gets what it can take', async (os, app, withImage, banner, content) => {
  on(os);
  await share(app, withImage, banner);
  expect(jest.mocked(shareToApp).mock.calls).toEqual([[{ app, title: 'Dorvik', ...content }]]);
  // Of these cases only the Facebook ones copy the link, and the copy succeeds here.
  expect(displayToastAfterCopy).toHaveBeenCalledTimes(app === 'facebook' ? 1 : 0);
});

test('a refused copy is not announced, and a failed share ends quietly', async () => {
  jest.mocked(copyText).mockRejectedValue(new Error());
  jest.mocked(shareToApp).mockRejectedValueOnce(new Error());
  await share('facebook', true);
  // The refused copy must not keep the share from being tried.
  expect(shareToApp).toHaveBeenCalled();
  expect(displayToastAfterCopy).not.toHaveBeenCalled();
});

test('an app whose check fails counts as missing', async () => {
  on('android');
  // Rejects for WhatsApp alone, which stands in the middle of the list, so the check has to go on
  // past the failure to find LINE.
  jest
    .mocked(isAppInstalled)
    .mockImplementation(async (name) => name !== 'com.whatsapp' || Promise.reject(new Error()));
  const onChecked = jest.fn();
  await checkInstalledApps(['telegram', 'whatsapp', 'line'], onChecked);
  expect(onChecked.mock.calls).toEqual([[['telegram', 'line']]]);
});

test('the banner file is deleted, whether or not it could be read', async () => {
  // The first read succeeds and the second fails: one call of the callback, two deletions.
  jest.mocked(readBase64).mockResolvedValueOnce('AA').mockRejectedValueOnce(new Error());
  const onConverted = jest.fn();
  await convertImageToBase64('banner', onConverted);
  await convertImageToBase64('banner', onConverted);
  expect(onConverted.mock.calls).toEqual([['data:image/png;base64,AA']]);
  expect(deleteFile).toHaveBeenCalledTimes(2);
});
