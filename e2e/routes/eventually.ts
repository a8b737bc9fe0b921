import { setTimeout as wait } from 'node:timers/promises';

export const eventually = async (check: () => Promise<unknown>) => {
  const giveUp = Date.now() + 20_000;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > giveUp) throw error;
      await wait(100);
    }
  }
};
