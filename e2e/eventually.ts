import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** How long the app is given for anything. Only a journey that fails waits it out. */
export const PATIENCE = 30_000;

/** Repeats a check until it holds, and gives its result. For what no locator can wait for. */
export const eventually = async <Result>(check: () => Result | Promise<Result>) => {
  const giveUp = performance.now() + PATIENCE;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (performance.now() > giveUp) throw error;
    }
    await wait(50);
  }
};

/**
 * Waits until an expression holds in the page, and gives its value. A `waitForFunction` can't take one: the page's
 * content security policy keeps what is run there from running texts.
 */
export const untilTrue = <Value>(page: Page, expression: string) =>
  eventually(async () => {
    const value = await page.evaluate<Value>(expression);
    assert.ok(value, `Waited in vain for ${expression}`);
    return value;
  });
