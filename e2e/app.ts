import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { chromium } from 'playwright-core';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

import type { Route } from '../app/core/navigation/routes';
import { startBackend } from '../backend/server';
import { lag, slowdown } from '../scripts/lag';
import { backendPort } from '../settings/settings';
import { PATIENCE } from './eventually';
import { atRest, followRequests } from './rest';
import { setTextSize } from './textSize';

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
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
/** What the pages of the running journey threw and nobody caught. */
let uncaught: Error[] = [];

let cameraFilm: string | undefined;

/** The camera shows this Y4M film in all journeys of the file. Call it before the first of them. */
export const showToCamera = (file: string) => {
  cameraFilm = file;
};

before(async () => {
  backend = await startBackend({ port: 0, lag });
  const { port } = new URL(backend.address);
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    // As people see it: with a mouse, by which the bars can be pulled.
    ignoreDefaultArgs: ['--hide-scrollbars'],
    args: [
      // The app asks at the address it was built for; the browser leads it to this back-end.
      `--host-resolver-rules=MAP localhost:${backendPort()} 127.0.0.1:${port}`,
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      ...(cameraFilm ? [`--use-file-for-fake-video-capture=${cameraFilm}`] : []),
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-quic',

      '--no-first-run',
      // No page lives long enough for the optimising compilers to earn what they cost.
      '--js-flags=--no-maglev --no-turbofan',
    ],
  });
});

after(async () => {
  await browser.close();
  await backend.stop();
});

/** The app never learns this one: whatever it asks there, an answer led it to. */
export const backendAddress = () => backend.address;

/**
 * Asks the back-end itself, as the developer's switches do, once the app is at rest: what is set
 * meets no request that was under way, and what is read lacks none. A refusal fails the journey.
 */
export const askBackend = async (method: string, path: string, body?: unknown, token?: string) => {
  await atRest();
  const response = await fetch(`${backend.address}${path}`, {
    method,
    headers: {
      'content-type': 'application/json',
      ...(token && { authorization: `Bearer ${token}` }),
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  assert.ok(response.ok, `${method} ${path}: ${response.status} ${text}`);
  return text ? JSON.parse(text) : undefined;
};

type Start = {
  /** Null for a journey that loads the app itself. */
  path?: string | null;
  /** The screen to begin at, once the start has loaded the person. */
  route?: Route;
  /** Somebody who signed in at an earlier visit. */
  signedInAs?: string;
  /** What else an earlier visit left on the device. */
  stored?: Record<string, string>;
  device?: BrowserContextOptions;
  /** How much larger than usual the phone draws texts. `TEXT_SIZE=2` sets it for all journeys. */
  textSize?: number;
  /** The time of day on the phone and at the back-end, "10:00" unless given. Both clocks run on. */
  at?: string;
  /** Sets the fresh back-end up, before the app has asked it anything. */
  setUp?: () => Promise<unknown>;
  /** For one that needs more than four minutes on a busy machine. */
  timeout?: number;
};

const sessionOf = async (person: string) => {
  const { idToken, refreshToken } = await askBackend('POST', '/dev/sign-in', { person });
  return JSON.stringify({ userToken: `Bearer ${idToken}`, refreshToken });
};

/**
 * The address names a screen at once; this also waits until it is drawn and has its answers, and after a
 * start for what lies over the screens: that comes a moment later.
 */
export const arrivesAt = async (page: Page, route: string) => {
  await page.waitForFunction(
    (path) =>
      location.pathname === path &&
      document.querySelector('[data-testid="notices"]') &&
      ![...document.querySelectorAll<HTMLElement>('[data-testid="screen-wait"]')].some(
        (wait) => wait.offsetParent,
      ),
    `/${route}`,
    { polling: 20 },
  );
  await atRest();
};

/** Starts the app anew and opens a route by its name, whether or not a control leads there. */
export const openRoute = async (page: Page, { name, params }: Route) => {
  const query = params ? `?params=${encodeURIComponent(JSON.stringify(params))}` : '';
  await atRest();
  await page.goto(`${process.env.APP_ADDRESS}/development/routes/${name}${query}`);
  await arrivesAt(page, name);
};

const backendTime = async (): Promise<number> => (await askBackend('GET', '/dev/clock')).now;

/** The start of a journey that has to prepare something with its page before it opens the app itself. */
export const notStarted = { path: '/metadata.json', route: undefined };

/** "Asia/Singapore" as "+08:00". */
const offsetOf = (timeZone?: string) =>
  /[+-]\d\d:\d\d$/.exec(
    new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' }).format(),
  )?.[0] ?? '+00:00';

type Span = { days?: number; hours?: number; minutes?: number; seconds?: number; until?: string };

/** The browser's clock takes no longer jump. */
const LONGEST_JUMP = 2 ** 31 - 1;

/**
 * Time passes for the phone and the back-end alike: `{ days: 14 }`, or a night, `{ until: '07:30' }`.
 * Timers that fall due fire as after a sleep, the time limit of a request that hangs too.
 */
export const passTime = async (page: Page, span: Span) => {
  const { ahead: before } = await askBackend('GET', '/dev/clock');
  await askBackend('POST', '/dev/clock', span);
  const { ahead } = await askBackend('GET', '/dev/clock');
  for (let left = ahead - before; left > 0; left -= LONGEST_JUMP)
    await page.clock.fastForward(Math.min(left, LONGEST_JUMP));
};

/** Somebody puts the phone's clock forward by so many minutes, or back. No time passes. */
export const shiftClock = async (page: Page, minutes: number) =>
  page.clock.setSystemTime((await page.evaluate<number>('Date.now()')) + minutes * 60_000);

/** What the browser tells the app when people turn to another one, and back. */
export const turnTo = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate(`
    Object.defineProperty(document, 'visibilityState', { value: '${visibility}', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  `);

/** People turn to another app for so long, and then come back. */
export const leaveFor = async (page: Page, span: Span) => {
  await turnTo(page, 'hidden');
  await passTime(page, span);
  await turnTo(page, 'visible');
};

/** The app on a phone of its own. */
export const openApp = async ({
  path = '/',
  route,
  signedInAs,
  stored = {},
  device,
  textSize = Number(process.env.TEXT_SIZE ?? 1),
}: Start = {}) => {
  const session = signedInAs ? { secure_storage: await sessionOf(signedInAs) } : {};
  const kept = {
    instabug_guided: 'true',
    camera_feature_popup_shown: 'true',
    ...stored,
    ...session,
  };
  const context = await browser.newContext({ ...phone, ...device });
  followRequests(context);
  await context.clock.install({ time: await backendTime() });
  if (textSize !== 1) await setTextSize(context, textSize);
  context.on('weberror', (thrown) => uncaught.push(thrown.error()));
  context.on('console', (line) => {
    if (line.text().includes('Content Security Policy')) uncaught.push(new Error(line.text()));
  });
  const page = await context.newPage();
  page.setDefaultTimeout(PATIENCE);
  if (slowdown > 1) {
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  }
  if (path === null) return page;
  const firstLoad = await page.addInitScript(
    `if (window === top) Object.assign(localStorage, ${JSON.stringify(kept)})`,
  );
  await (route ? openRoute(page, route) : page.goto(`${process.env.APP_ADDRESS}${path}`));
  await firstLoad.dispose();
  return page;
};

/**
 * A walk through the app, from a back-end as it began. An error that the app does not catch fails
 * it; what the page looked like and said when it failed is kept.
 */
export const journey = (name: string, walk: (page: Page) => Promise<void>, start?: Start) =>
  test(name, { timeout: start?.timeout ?? 240_000 }, async () => {
    const zone = offsetOf({ ...phone, ...start?.device }.timezoneId);
    await askBackend('POST', '/dev/reset', { zone, time: start?.at ?? '10:00' });
    await start?.setUp?.();
    uncaught = [];
    const page = await openApp(start);
    const complaints: string[] = [];
    page.on('console', (line) => line.type() === 'error' && complaints.push(line.text()));
    try {
      await walk(page);
      assert.deepEqual(uncaught.map(String), [], 'the app threw, and nothing caught it');
      assert.deepEqual(await askBackend('GET', '/dev/refused-ids'), [], 'ids go back as they came');
    } catch (error) {
      const path = `dist/failed-journeys/${name.replaceAll(/\W+/g, '-')}.png`;
      // A page that has crashed has no picture, and the journey still its reason.
      const picture = await page.screenshot({ path }).then(() => `see ${path}`, String);
      console.log(`${name}: ${picture}`, ...complaints, ...uncaught);
      throw error;
    } finally {
      await page.context().close();
    }
  });
