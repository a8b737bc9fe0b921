import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';

import { table as english } from '@/localization/tables/en/table';

import { askBackend } from '../app';
import { eventually } from './eventually';
import { ofEarlierVisits, prepare, wordsOf } from './stops';
import type { AnyStop, AskBackend, Texts } from './stops';

const askAs =
  (token?: string): AskBackend =>
  (method, path, body) =>
    askBackend(method, path, body, token);

/** The texts of the language that the app has chosen. */
export const textsOf = async (page: Page): Promise<Texts> => {
  const code = (await page.evaluate(() => localStorage.getItem('@language'))) ?? 'en';
  if (['en', 'en-ID', 'en-TH'].includes(code)) return english;
  const file = code.startsWith('en') ? code : `${code}/table`;
  return { ...english, ...(await import(`../../app/localization/tables/${file}`)).table };
};

/** Tells which answers the page waits for. Films are left out: they load for as long as they play. */
const watchRequests = (page: Page) => {
  const open = new Set<Request>();
  page.on('request', (request) => {
    if (request.isNavigationRequest() && !request.frame().parentFrame()) open.clear();
    else if (['fetch', 'xhr', 'script'].includes(request.resourceType())) open.add(request);
  });
  page.on('response', (response) => open.delete(response.request()));
  page.on('requestfailed', (request) => open.delete(request));
  return () => [...open].map((request) => request.url());
};

/** The steps of a visit to a stop in the browser, on a page that has not loaded the app yet. */
export const visitIn = async (page: Page, route: string, stop: AnyStop) => {
  const { secrets, params } = await prepare(stop, askAs);
  const stored = {
    ...ofEarlierVisits,
    ...stop.stored,
    ...(secrets && { secure_storage: JSON.stringify(secrets) }),
  };
  await page.addInitScript(
    `if (window === top) { localStorage.clear(); Object.assign(localStorage, ${JSON.stringify(stored)}); }`,
  );
  const awaited = watchRequests(page);

  /** Until the requests are answered, and what they brought has led to no new ones. */
  const settle = () =>
    eventually(async () => {
      for (let looks = 0; looks < 3; looks += 1) {
        await page.evaluate('new Promise((resolve) => setTimeout(resolve, 50))');
        assert.deepEqual(awaited(), []);
      }
    });

  return {
    settle,
    /** Starts the app as it was left, behind the list of routes. */
    start: async () => {
      await page.goto(`${process.env.APP_ADDRESS}/development/routes`);
      await page.getByLabel('Search', { exact: true }).last().fill(route);
      await page.getByLabel('Params as JSON').fill(params ? JSON.stringify(params) : '');
      await page.waitForURL(({ pathname }) => pathname === '/NewHome');
      await settle();
    },
    open: async () => {
      await page.getByRole('button', { name: route, exact: true }).last().dispatchEvent('click');
      await page.getByLabel('Params as JSON').waitFor({ state: 'detached' });
    },
    seesItLoaded: async () => {
      await page.waitForURL(({ pathname }) => pathname === `/${stop.leadsTo ?? route}`);
      const words = wordsOf(stop, await textsOf(page));
      const exact = { exact: true };
      const shown = page
        .getByText(words, exact)
        .or(page.getByLabel(words, exact))
        .or(page.getByPlaceholder(words, exact))
        .or(page.locator(`input[value=${JSON.stringify(String(words))}]`));
      await shown.filter({ visible: true }).first().waitFor();
      await settle();
    },
  };
};
