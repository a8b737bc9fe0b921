import { setTimeout as wait } from 'node:timers/promises';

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
