import { setTimeout as wait } from 'node:timers/promises';

/**
 * With `UNSTEADY=400`, the answers, scripts and presses of the journeys come up to so many milliseconds
 * late, by chance. That brings out, at no cost to the processor, what races on a busy machine.
 */
export const lag = async () => {
  const longest = Number(process.env.UNSTEADY);
  if (longest > 0) await wait(Math.random() * longest);
};

/**
 * With `SLOWED=6`, the pages of the journeys have a sixth of the processor. What is drawn late then meets
 * what is already known, as on an old phone.
 */
export const slowdown = Number(process.env.SLOWED) || 1;
