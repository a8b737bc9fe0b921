import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import type { APIResponse, BrowserContext } from 'playwright-core';

import { backendAddress, journey } from '../../e2e/app';
import { arrivesAt, enterCode, field, newestCode, press, sees } from '../../e2e/steps';
import { releaseSettings } from './releaseSettings';

type Service = [address: string, place: string];

/** Each address that the build was given, and where the development back-end does the same. */
const givenServices = () => {
  const live = releaseSettings();
  const development = parseEnv(readFileSync('settings/development.env', 'utf8'));
  return Object.entries(development).flatMap(([name, place = '']): Service[] => {
    const address = live[name];
    return address && place.startsWith('{backend}')
      ? [[address, place.replace('{backend}', backendAddress())]]
      : [];
  });
};

/** Replies name addresses too: those of the live services, or the policy of a live page refuses them. */
const withLiveAddresses = async (response: APIResponse, services: readonly Service[]) => {
  if (!/json|javascript/.test(response.headers()['content-type'] ?? '')) return response.body();
  return [...services]
    .sort(([, one], [, other]) => other.length - one.length)
    .reduce((text, [address, place]) => text.replaceAll(place, address), await response.text());
};

/** Answers in the place of the live services, and lists what the app asks of anybody else. */
const standInForServices = async (context: BrowserContext) => {
  const services: Service[] = [
    ...givenServices(),
    // Given no address, the captcha is asked at its own.
    ['https://www.google.com/recaptcha', `${backendAddress()}/recaptcha`],
  ];
  const local = [process.env.APP_ADDRESS, backendAddress()];
  const strangers: string[] = [];
  await context.route('**', async (route) => {
    const url = route.request().url();
    if (local.includes(new URL(url).origin)) return route.continue();
    const service = services.find(([address]) => url.startsWith(`${address}/`));
    if (service) {
      const response = await route.fetch({ url: url.replace(...service) });
      return route.fulfill({ response, body: await withLiveAddresses(response, services) });
    }
    strangers.push(url);
    return route.abort();
  });
  return strangers;
};

journey(
  'a live build signs in, and asks only the services that it was given',
  async (page) => {
    const strangers = await standInForServices(page.context());
    await page.goto(process.env.APP_ADDRESS ?? '');
    await press(page, 'Skip');
    await press(page, 'Accept & proceed');
    await press(page, 'Profile');
    await press(page, 'Sign in using email or phone number');
    await field(page, 'Email').fill('wira@example.com');
    await page.keyboard.press('Enter');
    await enterCode(page, await newestCode('wira@example.com'));
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await sees(page, 'Sign out');
    assert.deepEqual(strangers, []);
    // An answer may still be on its way when the page closes.
    await page.context().unrouteAll({ behavior: 'ignoreErrors' });
  },
  { path: null },
);
