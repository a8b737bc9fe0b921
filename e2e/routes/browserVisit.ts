import type { Page } from 'playwright-core';

import { arrivesAt, askBackend } from '../app';
import { atRest } from '../rest';
import { ofEarlierVisits, prepare, textsIn, wordsOf } from './stops';
import type { AnyStop, AskBackend } from './stops';

const askAs =
  (token?: string): AskBackend =>
  (method, path, body) =>
    askBackend(method, path, body, token);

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

  return {
    /** Starts the app as it was left, behind the list of routes. */
    start: async () => {
      await atRest();
      await page.goto(`${process.env.APP_ADDRESS}/development/routes`);
      await page.getByLabel('Search', { exact: true }).last().fill(route);
      await page.getByLabel('Params as JSON').fill(params ? JSON.stringify(params) : '');
      await arrivesAt(page, 'NewHome');
    },
    open: async () => {
      await page.getByRole('button', { name: route, exact: true }).last().dispatchEvent('click');
      await page.getByLabel('Params as JSON').waitFor({ state: 'detached' });
      await atRest();
    },
    seesItLoaded: async () => {
      await arrivesAt(page, stop.leadsTo ?? route);
      const language = await page.evaluate(() => localStorage.getItem('@language') ?? undefined);
      const words = wordsOf(stop, await textsIn(language));
      const exact = { exact: true };
      const shown = page
        .getByText(words, exact)
        .or(page.getByLabel(words, exact))
        .or(page.getByPlaceholder(words, exact))
        .or(page.locator(`input[value=${JSON.stringify(String(words))}]`));
      await shown.filter({ visible: true }).first().waitFor();
      await atRest();
    },
  };
};
