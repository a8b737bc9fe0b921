import type { Browser, Locator, Page } from 'playwright-core';

import { slowPhone } from './visits';
import type { Visit } from './visits';

/** By the page's clock: when the frame that shows the control begins, and when it has been painted. */
type Frame = { ready: number; painted: number };

// As text, because it runs in the page. A frame is painted after its callbacks, before the next task,
// which is the most urgent one.
const frameWith = (control: string) => `new Promise((resolve, reject) => {
  const control = ${JSON.stringify(control)};
  setTimeout(() => reject(new Error('Nothing showed ' + control)), 60000);
  const look = () => {
    if (!document.querySelector(control)) return requestAnimationFrame(look);
    const ready = performance.now();
    const painted = () => resolve({ ready, painted: performance.now() });
    scheduler.postTask(painted, { priority: 'user-blocking' });
  };
  requestAnimationFrame(look);
})`;

export type Start = {
  milliseconds: number;
  /** What had arrived when the screen was ready to be painted, without pictures: one may come just then. */
  bytes: number;
  /** With what the screen had asked for once it was painted: its fonts and pictures. */
  allBytes: number;
};

/** From opening the page until this control is on the screen, and what that loads. */
export const measureStart = async (
  browser: Browser,
  visit: Visit,
  control: string,
): Promise<Start> => {
  const { context, page, devtools } = await slowPhone(browser, visit);
  // By the browser's clock, in seconds: more arrives while the page's answer is on its way here.
  type Load = { asked: number; arrived: number; bytes: number; isPicture: boolean };
  const loads = new Map<string, Load>();
  devtools.on('Network.requestWillBeSent', ({ requestId, timestamp, request, type }) => {
    const isPicture = type === 'Image';
    if (request.url.startsWith('http'))
      loads.set(requestId, { asked: timestamp, arrived: Infinity, bytes: 0, isPicture });
  });
  devtools.on('Network.loadingFinished', ({ requestId, timestamp, encodedDataLength }) =>
    Object.assign(loads.get(requestId) ?? {}, { arrived: timestamp, bytes: encodedDataLength }),
  );
  await devtools.send('Network.enable');
  await page.addInitScript(`window.start = ${frameWith(control)}`);
  await page.goto(visit.address, { waitUntil: 'networkidle' });
  const { ready, painted } = await page.evaluate<Frame>('window.start');
  await devtools.send('Performance.enable');
  const { metrics } = await devtools.send('Performance.getMetrics');
  await context.close();

  const opened = metrics.find(({ name }) => name === 'NavigationStart')?.value;
  if (!opened) throw new Error('The browser does not say when the page was opened.');
  const bytesOf = (counts: (load: Load) => boolean) =>
    [...loads.values()].filter(counts).reduce((sum, { bytes }) => sum + bytes, 0);
  const at = (milliseconds: number) => opened + milliseconds / 1000;
  return {
    milliseconds: painted,
    bytes: bytesOf(({ arrived, isPicture }) => arrived <= at(ready) && !isPicture),
    allBytes: bytesOf(({ asked }) => asked <= at(painted)),
  };
};

/** A screen that is opened from home. */
export type Opening = { way: (page: Page) => Locator; control: string };

/** From the press until the screen can be used, its code and its requests included. */
export const measureOpening = async (browser: Browser, visit: Visit, { way, control }: Opening) => {
  const { context, page } = await slowPhone(browser, visit);
  await page.goto(visit.address, { waitUntil: 'networkidle' });
  await page.evaluate(`addEventListener('click', ({ timeStamp }) => {
    window.opening = ${frameWith(control)}.then(({ painted }) => painted - timeStamp);
  }, true)`);
  await way(page).click();
  const milliseconds = await page.evaluate<number>('window.opening');
  await context.close();
  return milliseconds;
};
