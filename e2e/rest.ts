import { setTimeout as wait } from 'node:timers/promises';
import type { BrowserContext, Page, Request } from 'playwright-core';

import { isHeldBack } from '../backend/failures';

/** A request that takes longer is one that a journey holds by its own means. */
const LONGEST_REQUEST = 10_000;

/** A reply whose body nobody reads never ends. */
const LONGEST_BODY = 1000;

/** Videos load for as long as they play. */
const awaited = ['document', 'script', 'fetch', 'xhr', 'image', 'font'];

/** These go on for ever, and no screen waits for them. */
const chatter = /\/outside\/(segment|.*\/deliveries)/;

const pages = new Set<Page>();
/** Each with the time until which it is waited for. */
const underWay = new Map<Request, number>();
let changes = 0;

const isAwaited = ([request, limit]: [Request, number]) =>
  performance.now() < limit && !isHeldBack(request.method(), new URL(request.url()).pathname);

/** Keeps track of what a phone's pages ask for. */
export const followRequests = (context: BrowserContext) => {
  const end = (request: Request) => {
    if (underWay.delete(request)) changes += 1;
  };
  context.on('page', (page) => {
    // A page that is left never hears the end of its requests.
    const asked: Request[] = [];
    const leave = () => asked.splice(0).forEach(end);
    pages.add(page);
    page.on('request', (request) => {
      if (!awaited.includes(request.resourceType()) || chatter.test(request.url())) return;
      if (request.isNavigationRequest() && request.frame() === page.mainFrame()) leave();
      asked.push(request);
      underWay.set(request, performance.now() + LONGEST_REQUEST);
      changes += 1;
    });
    page.on('close', () => {
      leave();
      pages.delete(page);
    });
  });
  context.on('response', (response) => {
    if (underWay.has(response.request()))
      underWay.set(response.request(), performance.now() + LONGEST_BODY);
  });
  context.on('requestfinished', end);
  context.on('requestfailed', end);
};

const NOTHING_TO_DO = `(async () => {
  do await new Promise(requestAnimationFrame);
  while (document.querySelector('[data-testid="press-guard"]'));
  await scheduler.postTask(() => {}, { priority: 'background' });
})()`;

/** A page that is being left has nothing more to do, and one that hangs does not say. */
const idle = (page: Page) =>
  Promise.race([
    page.evaluate(NOTHING_TO_DO).catch(() => {}),
    wait(LONGEST_REQUEST, undefined, { ref: false }),
  ]);

/**
 * Waits until the app has its answers, has drawn them, takes presses and asks nothing more. Requests
 * that were told to hang are not waited for, nor is what else the app does by a timer.
 */
export const atRest = async () => {
  for (let seen; seen !== changes;) {
    while ([...underWay].some(isAwaited)) await wait(10);
    seen = changes;
    await Promise.all([...pages].map(idle));
  }
};
