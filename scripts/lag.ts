import { setTimeout as wait } from 'node:timers/promises';

/**
 * With `UNSTEADY=400`, answers and code reach the journeys up to so many milliseconds late, each by
 * its own chance. That brings out, at no cost to the processor, what races on a busy machine.
 */
export const lag = async () => {
  const longest = Number(process.env.UNSTEADY);
  if (longest > 0) await wait(Math.random() * longest);
};
