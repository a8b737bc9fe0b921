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
import type { Browser } from 'playwright-core';

import { startBackend } from '../backend/server';
import { backendPort } from '../settings/settings';
import { findBrowser } from './browser';
import { endWith, run } from './commands';
import { buildForWeb, serveFolder } from './webBuild';

const slowdown = 4;
const starts = 7;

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
const untilUsable = `new Promise((usable) => {
  const look = () =>
    requestAnimationFrame(() =>
      document.querySelector('[role="button"], button') ? usable(performance.now()) : look());
  look();
})`;

type Start = { milliseconds: number; bytes: number };

/** From opening the page to the first thing that can be pressed, and what was loaded until then. */
const measureStart = async (browser: Browser, address: string): Promise<Start> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await page.goto(address, { waitUntil: 'commit' });
  const milliseconds = await page.evaluate<number>(untilUsable);
  const start = { milliseconds, bytes };
  await context.close();
  return start;
};

const median = (numbers: number[]) =>
  numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? 0;

const medianStart = (all: Start[]): Start => ({
  milliseconds: Math.round(median(all.map(({ milliseconds }) => milliseconds))),
  bytes: median(all.map(({ bytes }) => bytes)),
});

/** The two start in turn, so that a busy machine slows both alike. */
const measure = async (browser: Browser, emptyFolder: string, appFolder: string) => {
  const [emptyHost, appHost] = [await serveFolder(emptyFolder), await serveFolder(appFolder)];
  const empty: Start[] = [];
  const app: Start[] = [];
  for (let count = 0; count < starts; count += 1) {
    empty.push(await measureStart(browser, emptyHost.address));
    app.push(await measureStart(browser, appHost.address));
  }
  emptyHost.stop();
  appHost.stop();
  return { empty: medianStart(empty), app: medianStart(app) };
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
  const { empty, app } = await measure(browser, join(emptyFolder, 'dist'), resolve('dist/web'));
  await browser.close();
  await backend.stop();

  const line = (name: string, { milliseconds, bytes }: Start) =>
    console.log(`${name.padEnd(10)} usable after ${milliseconds} ms, ${kilobytes(bytes)} loaded`);
  line('empty app', empty);
  line('the app', app);
  console.log(
    `The start takes ${(app.milliseconds / empty.milliseconds).toFixed(2)} times the empty app's.`,
  );
  await printPhoneBundle('android');
  await printPhoneBundle('ios');
};

bench().catch(endWith);
