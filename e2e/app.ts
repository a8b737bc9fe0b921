import { after, before, test } from 'node:test';
import { chromium } from 'playwright-core';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

import type { Route } from '../app/core/navigation/routes';
import { startBackend } from '../backend/server';
import { backendPort } from '../settings/settings';

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'en-SG',
  timezoneId: 'Asia/Singapore',
  permissions: ['camera', 'notifications'],
  reducedMotion: 'reduce',
};

// Each file of journeys runs in a process of its own, with its own browser and back-end: files run
// side by side, and one may make the back-end fail.
let browser: Browser;
let backend: Awaited<ReturnType<typeof startBackend>>;

before(async () => {
  backend = await startBackend({ port: 0 });
  const { port } = new URL(backend.address);
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: [
      // The app asks at the address it was built for; the browser leads it to this back-end.
      `--host-resolver-rules=MAP localhost:${backendPort()} 127.0.0.1:${port}`,
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-quic',
      '--no-first-run',
    ],
  });
});

after(async () => {
  await browser.close();
  await backend.stop();
});

/** Asks the back-end itself, as the developer's switches do. */
export const askBackend = async (method: string, path: string, body?: unknown) => {
  const response = await fetch(`${backend.address}${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
};

type Start = {
  path?: string;
  /** The screen to begin at, once the start has loaded the person. */
  route?: Route;
  /** Somebody who signed in at an earlier visit. */
  signedInAs?: string;
  /** What else an earlier visit left on the device. */
  stored?: Record<string, string>;
  device?: BrowserContextOptions;
};

const sessionOf = async (person: string) => {
  const { idToken, refreshToken } = await askBackend('POST', '/dev/sign-in', { person });
  return JSON.stringify({ userToken: `Bearer ${idToken}`, refreshToken });
};

/** Starts the app anew and opens a route by its name, whether or not a control leads there. */
export const openRoute = async (page: Page, { name, params }: Route) => {
  const query = params ? `?params=${encodeURIComponent(JSON.stringify(params))}` : '';
  await page.goto(`${process.env.APP_ADDRESS}/development/routes/${name}${query}`);
  await page.waitForURL(({ pathname }) => pathname === `/${name}`);
};

/** The app on a phone of its own. */
export const openApp = async ({
  path = '/',
  route,
  signedInAs,
  stored = {},
  device,
}: Start = {}) => {
  const session = signedInAs ? { secure_storage: await sessionOf(signedInAs) } : {};
  const origin = process.env.APP_ADDRESS ?? '';
  const localStorage = Object.entries({ instabug_guided: 'true', ...stored, ...session });
  const context = await browser.newContext({
    ...phone,
    ...device,
    storageState: {
      cookies: [],
      origins: [{ origin, localStorage: localStorage.map(([name, value]) => ({ name, value })) }],
    },
  });
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  await (route ? openRoute(page, route) : page.goto(`${origin}${path}`));
  return page;
};

/** A walk through the app; what the page looked like and said when it failed is kept. */
export const journey = (name: string, walk: (page: Page) => Promise<void>, start?: Start) =>
  test(name, { timeout: 120_000 }, async () => {
    const page = await openApp(start);
    const complaints: string[] = [];
    page.on('console', (line) => line.type() === 'error' && complaints.push(line.text()));
    page.on('pageerror', ({ message }) => complaints.push(message));
    try {
      await walk(page);
    } catch (error) {
      const file = `dist/failed-journeys/${name.replaceAll(/\W+/g, '-')}.png`;
      await page.screenshot({ path: file });
      console.log(`${name}: see ${file}`, ...complaints);
      throw error;
    } finally {
      await page.context().close();
    }
  });
