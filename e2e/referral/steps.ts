import type { Page } from 'playwright-core';

import { askBackend } from '../app';
import { untilTrue } from '../eventually';
import { atHome } from '../home/steps';

export { opensOutside } from '../home/steps';

export const BANNER = 'GET */users/banners-ads/*';
export const LINK = 'GET */users/referral-link/*';

export const device = { permissions: ['clipboard-read', 'clipboard-write'] };

/** Somebody on the referral page, who reads English whatever their market. */
export const referring = (person: string, profile: Record<string, unknown> = {}) =>
  ({
    ...atHome(person),
    device,
    route: { name: 'ReferAFriend' },
    setUp: () =>
      askBackend('POST', '/dev/profile', { person, profile: { language: 'en', ...profile } }),
  }) as const;

export const clipboard = (page: Page) => page.evaluate<string>('navigator.clipboard.readText()');

/** Gives the browser a system share sheet, which stays open; the function gives the text that it was handed. */
export const withSystemSheet = async (page: Page) => {
  await page.evaluate(`navigator.share = async ({ text }) => {
    if (window.sharedText) throw new DOMException('', 'InvalidStateError');
    window.sharedText = text;
    await new Promise(() => {});
  }; 0`);
  return async () => untilTrue<string>(page, 'window.sharedText');
};
