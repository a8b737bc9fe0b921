import {
  mkdirSync,
  readFileSync,
  readdirSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';

import { chromium } from 'playwright-core';
import type { Browser, BrowserContextOptions, Locator, Page } from 'playwright-core';

import { startBackend } from '../backend/server';
import { clientFor } from '../backend/testClient';
import { backendPort } from '../settings/settings';
import { findBrowser } from './browser';
import { endWith, run } from './commands';
import { buildForWeb, serveFolder } from './webBuild';

const slowdown = 4;
const starts = 7;
const openings = 3;
const firstLimit = 2.5;
const homeLimit = 3;

/** The least that the framework can show: one button. */
const emptyApp = `
import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';
registerRootComponent(() => (
  <Pressable accessibilityRole="button"><Text>Start</Text></Pressable>
));
`;

const writeEmptyApp = (folder: string) => {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'index.tsx'), emptyApp);
  writeFileSync(join(folder, 'package.json'), '{ "name": "empty", "main": "index.tsx" }');
  writeFileSync(join(folder, 'app.json'), '{ "expo": { "name": "empty", "slug": "empty" } }');
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
};

// As text, because it runs in the page.
const until = (condition: string) => `new Promise((usable) => {
  const look = () =>
    requestAnimationFrame(() => ${condition} ? usable(performance.now()) : look());
  look();
})`;

const has = (control: string) => `document.querySelector('${control}')`;

type Start = { milliseconds: number; bytes: number };

type Visit = {
  address: string;
  /** What has to be there to be pressed. */
  control: string;
  /** What earlier visits left on the device. */
  storageState?: BrowserContextOptions['storageState'];
};

const anyButton = '[role="button"], button';
const runningTimer = '[role="timer"]';

const beenHere = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  instabug_guided: 'true',
  tm_home_guided: 'true',
};

const entries = (stored: Record<string, string>) =>
  Object.entries(stored).map(([name, value]) => ({ name, value }));

/** A patient in treatment who has used the app before. The home screen is usable once it shows the timer. */
const returningPatient = async (browser: Browser, address: string, backend: string) => {
  const { body } = await clientFor(backend).ask('POST', '/dev/sign-in', { person: 'wira' });
  const session = { userToken: `Bearer ${body.idToken}`, refreshToken: body.refreshToken };
  const localStorage = entries({ ...beenHere, secure_storage: JSON.stringify(session) });
  const context = await browser.newContext({
    storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
  });
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(`localStorage.getItem('root')?.includes('treatment_status')`);
  const storageState = await context.storageState();
  await context.close();
  return { address, control: runningTimer, storageState };
};

const slowPhone = async (browser: Browser, storageState: Visit['storageState']) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { context, page, devtools };
};

/** From opening the page until it can be used, and what was loaded until then. */
const measureStart = async (browser: Browser, visit: Visit): Promise<Start> => {
  const { context, page, devtools } = await slowPhone(browser, visit.storageState);
  await devtools.send('Network.enable');
  // By the browser's clock, in seconds: more arrives while the page's answer is on its way here.
  let opened = Infinity;
  const loads: { timestamp: number; encodedDataLength: number }[] = [];
  devtools.on(
    'Network.requestWillBeSent',
    ({ timestamp }) => (opened = Math.min(opened, timestamp)),
  );
  devtools.on('Network.loadingFinished', (load) => loads.push(load));
  await page.goto(visit.address, { waitUntil: 'commit' });
  const milliseconds = await page.evaluate<number>(until(has(visit.control)));
  await context.close();
  const bytes = loads
    .filter(({ timestamp }) => timestamp <= opened + milliseconds / 1000)
    .reduce((sum, { encodedDataLength }) => sum + encodedDataLength, 0);
  return { milliseconds, bytes };
};

/** A screen that is opened from home. */
type Opening = { way: (page: Page) => Locator; isUsable: string };

const dashboard: Opening = {
  way: (page) => page.getByRole('button', { name: 'My DorvikClear™ journey' }),
  isUsable: has('[aria-label="Wear Time Pause Button"], [aria-label="Wear Time Play Button"]'),
};
const productPage: Opening = {
  way: (page) => page.getByText('Dorvik Sonic Toothbrush'),
  isUsable: has('[data-testid="banners"]'),
};

/** From the press until the screen can be used, its code and its requests included. */
const measureOpening = async (browser: Browser, visit: Visit, { way, isUsable }: Opening) => {
  const { context, page } = await slowPhone(browser, visit.storageState);
  await page.goto(visit.address, { waitUntil: 'networkidle' });
  await page.evaluate(
    `addEventListener('click', ({ timeStamp }) => { window.opening = ${until(isUsable)}.then((now) => now - timeStamp) }, true)`,
  );
  await way(page).click();
  const milliseconds = await page.evaluate<number>('window.opening');
  await context.close();
  return milliseconds;
};

/** Somebody who has seen the introduction, and has not signed in. */
const returningGuest = (address: string): Visit => ({
  address,
  control: anyButton,
  storageState: { cookies: [], origins: [{ origin: address, localStorage: entries(beenHere) }] },
});

const median = (numbers: number[]) =>
  numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? 0;

const medianStart = (all: Start[]): Start => ({
  milliseconds: Math.round(median(all.map(({ milliseconds }) => milliseconds))),
  bytes: median(all.map(({ bytes }) => bytes)),
});

/** They start in turn, so that a busy machine slows all alike. */
const measure = async (browser: Browser, emptyFolder: string, backend: string) => {
  const [emptyHost, appHost] = [
    await serveFolder(emptyFolder),
    await serveFolder(resolve('dist/web')),
  ];
  const patient = await returningPatient(browser, appHost.address, backend);
  const empty: Start[] = [];
  const first: Start[] = [];
  const home: Start[] = [];
  for (let count = 0; count < starts; count += 1) {
    empty.push(await measureStart(browser, { address: emptyHost.address, control: anyButton }));
    first.push(await measureStart(browser, { address: appHost.address, control: anyButton }));
    home.push(await measureStart(browser, patient));
  }
  const timeToOpen = async (visit: Visit, opening: Opening) => {
    const all: number[] = [];
    while (all.length < openings) all.push(await measureOpening(browser, visit, opening));
    return Math.round(median(all));
  };
  const opens = {
    dashboard: await timeToOpen(patient, dashboard),
    'product page': await timeToOpen(returningGuest(appHost.address), productPage),
  };
  emptyHost.stop();
  appHost.stop();
  return { empty: medianStart(empty), first: medianStart(first), home: medianStart(home), opens };
};

const filesIn = (folder: string): string[] =>
  readdirSync(folder).flatMap((name) => {
    const path = join(folder, name);
    return statSync(path).isDirectory() ? filesIn(path) : [path];
  });

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024).toLocaleString('en')} KB`;

const printPhoneBundle = async (platform: 'android' | 'ios') => {
  const folder = `dist/${platform}`;
  const built = await run('npx', [
    'expo',
    'export',
    '--platform',
    platform,
    '--output-dir',
    folder,
  ]);
  if (!built.succeeded) throw new Error(built.output);
  const files = filesIn(folder);
  const bundles = files.filter((file) => file.endsWith('.hbc'));
  const size = (some: string[]) => some.reduce((sum, file) => sum + statSync(file).size, 0);
  const packed = bundles.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0);
  console.log(
    `${platform.padEnd(8)} code ${kilobytes(size(bundles))} (${kilobytes(packed)} packed), with pictures and fonts ${kilobytes(size(files))}`,
  );
};

const bench = async () => {
  const emptyFolder = resolve('dist/empty-app');
  writeEmptyApp(emptyFolder);
  const builds = [
    await buildForWeb(resolve('dist/web')),
    await buildForWeb(join(emptyFolder, 'dist'), emptyFolder),
  ];
  for (const { succeeded, output } of builds) if (!succeeded) throw new Error(output);

  const backend = await startBackend({ port: 0 });
  const { port } = new URL(backend.address);
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: [`--host-resolver-rules=MAP localhost:${backendPort()} 127.0.0.1:${port}`],
  });
  const { empty, first, home, opens } = await measure(
    browser,
    join(emptyFolder, 'dist'),
    backend.address,
  );
  await browser.close();
  await backend.stop();

  const times = ({ milliseconds }: Start) => milliseconds / empty.milliseconds;
  const line = (name: string, start: Start) =>
    console.log(
      `${name.padEnd(17)} usable after ${start.milliseconds} ms (${times(start).toFixed(2)} times), ${kilobytes(start.bytes)} loaded`,
    );
  line('empty app', empty);
  line('first start', first);
  line("a patient's home", home);
  for (const [name, milliseconds] of Object.entries(opens))
    console.log(`${name.padEnd(17)} usable ${milliseconds} ms after the press`);
  const verdict = (name: string, start: Start, limit: number) =>
    console.log(
      `${name} is ${times(start) < limit ? 'within' : 'OVER'} its limit of ${limit} times the empty app's.`,
    );
  verdict('The first start', first, firstLimit);
  verdict("A patient's start", home, homeLimit);
  if (process.argv.includes('web')) return;
  await printPhoneBundle('android');
  await printPhoneBundle('ios');
};

bench().catch(endWith);
