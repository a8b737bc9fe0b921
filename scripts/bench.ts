import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import type { Browser } from 'playwright-core';

import { startBackend } from '../backend/server';
import { backendPort } from '../settings/settings';
import { findBrowser } from './browser';
import { endWith } from './commands';
import { writeEmptyApp } from './measures/emptyApp';
import { measurePhoneBundle } from './measures/phoneBundle';
import { measureScrolling, PATIENTS, SPEED } from './measures/scrolling';
import { returning, returningPatient } from './measures/visits';
import type { Visit } from './measures/visits';
import { measureOpening, measureStart } from './measures/waits';
import type { Opening, Start } from './measures/waits';
import { buildForWeb, serveFolder } from './webBuild';

const STARTS = 11;
const OPENINGS = 3;

/**
 * Against the empty app, the same code takes 2 to 2.9 times as long for the first start, and 2.6 to 3.7 times for
 * home, by the machine and the minute: what is over these limits has become slower.
 */
const limits = { firstStart: 3.25, home: 4, firstBytes: 400_000, rows: 100, phoneCode: 12_000_000 };

const anyButton = '[role="button"], button';
/** Drawn with its count: until then a placeholder stands there. */
const runningTimer = '[role="timer"]';

const dashboard: Opening = {
  way: (page) => page.getByRole('button', { name: 'My DorvikClear™ journey' }),
  control: '[aria-label="Wear Time Pause Button"], [aria-label="Wear Time Play Button"]',
};
const productPage: Opening = {
  way: (page) => page.getByText('Dorvik Sonic Toothbrush'),
  control: '[data-testid="banners"]',
};

type Unit = (value: number) => string;
const ms: Unit = (value) => `${Math.round(value)} ms`;
const times: Unit = (value) => `${value.toFixed(2)} times`;
const kB: Unit = (bytes) => `${Math.round(bytes / 1000)} kB`;
const MB: Unit = (bytes) => `${(bytes / 1_000_000).toFixed(2)} MB`;
const percent: Unit = (share) => `${(share * 100).toFixed(1)} %`;

/** A figure that is not below its limit fails the bench. */
const print = (what: string, value: number, unit: Unit, limit?: number) => {
  const isOver = limit !== undefined && !(value < limit);
  if (isOver) process.exitCode = 1;
  const verdict = limit ? `  ${isOver ? 'OVER' : 'below'} its limit of ${unit(limit)}` : '';
  console.log(`  ${what.padEnd(38)}${unit(value).padStart(11)}${verdict}`);
};

const median = (numbers: number[]) =>
  numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? NaN;

const medianOf = (starts: Start[], figure: keyof Start) =>
  median(starts.map((start) => start[figure]));

/** They start in turn, so that a busy machine slows all alike. */
const printStarts = async (browser: Browser, emptyAddress: string, patient: Visit) => {
  const [empty, first, home]: [Start[], Start[], Start[]] = [[], [], []];
  while (home.length < STARTS) {
    empty.push(await measureStart(browser, { address: emptyAddress }, anyButton));
    first.push(await measureStart(browser, { address: patient.address }, anyButton));
    home.push(await measureStart(browser, patient, runningTimer));
  }
  const printStart = (name: string, starts: Start[], mostTimes?: number, mostBytes?: number) => {
    const milliseconds = medianOf(starts, 'milliseconds');
    const ratio = milliseconds / medianOf(empty, 'milliseconds');
    console.log(name);
    print('usable after', milliseconds, ms);
    if (mostTimes) print('against the empty app', ratio, times, mostTimes);
    print('loaded until then', medianOf(starts, 'bytes'), kB, mostBytes);
    if (mostTimes) print('with fonts and pictures that follow', medianOf(starts, 'allBytes'), kB);
  };
  printStart('The empty app', empty);
  printStart('The first start', first, limits.firstStart, limits.firstBytes);
  printStart("A returning patient's home", home, limits.home);
};

const printOpenings = async (browser: Browser, patient: Visit) => {
  const timeToOpen = async (visit: Visit, opening: Opening) => {
    const all: number[] = [];
    while (all.length < OPENINGS) all.push(await measureOpening(browser, visit, opening));
    return median(all);
  };
  console.log('From the press until it can be used');
  print('the dashboard', await timeToOpen(patient, dashboard), ms);
  print('a product page', await timeToOpen(returning(patient.address), productPage), ms);
};

const printScrolling = async (browser: Browser, address: string, backend: string) => {
  console.log(`${PATIENTS} patients, scrolled through at ${SPEED} points a second`);
  const scroll = await measureScrolling(browser, address, backend);
  print('from the first to the last', scroll.seconds, (value) => `${Math.round(value)} s`);
  print('late frames', scroll.lateShare, percent);
  print('the longest pause', scroll.longestPause, ms);
  print('rows that fit the window', scroll.inWindow, String);
  print('most rows drawn at once', scroll.mostRows, String, limits.rows);
};

const printWeb = async () => {
  const executablePath = await findBrowser();
  const emptyApp = resolve('dist/empty-app');
  const [appFolder, emptyFolder] = [resolve('dist/web'), join(emptyApp, 'dist')];
  writeEmptyApp(emptyApp);
  const builds = [
    await buildForWeb(appFolder),
    await buildForWeb(emptyFolder, { project: emptyApp }),
  ];
  for (const { succeeded, output } of builds) if (!succeeded) throw new Error(output);

  const [app, empty] = [await serveFolder(appFolder), await serveFolder(emptyFolder)];
  const backend = await startBackend({ port: 0 });
  const { port } = new URL(backend.address);
  const browser = await chromium.launch({
    executablePath,
    args: [`--host-resolver-rules=MAP localhost:${backendPort()} 127.0.0.1:${port}`],
  });
  try {
    console.log('In Chromium, its main thread slowed down four times, with nothing cached.\n');
    const patient = await returningPatient(browser, app.address, backend.address);
    await printStarts(browser, empty.address, patient);
    await printOpenings(browser, patient);
    await printScrolling(browser, app.address, backend.address);
  } finally {
    await browser.close();
    await backend.stop();
    app.stop();
    empty.stop();
  }
};

const bench = async () => {
  await printWeb();
  if (process.argv.includes('web')) return;
  for (const platform of ['android', 'ios'] as const) {
    const { code, all } = await measurePhoneBundle(platform);
    console.log(`The bundle for ${platform}`);
    print('code', code, MB, limits.phoneCode);
    print('with pictures and fonts', all, MB);
  }
};

bench().catch(endWith);
