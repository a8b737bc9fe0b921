import { currentSession } from '@/core/requests/session/session';
import { untilKnown } from '@/core/requests/untilKnown';

const LOOK_EVERY = 15_000;

/**
 * Takes a step now, and until one is the last again and again. `step` gives true where nothing is left
 * to be done without the person.
 */
export const untilSettled = (step: () => Promise<true | undefined>) => {
  let watching: number | undefined;
  const watch = async (session: number) => {
    watching = session;
    await untilKnown(step, LOOK_EVERY);
    if (watching === session) watching = undefined;
  };
  return async () => {
    const isSettled = await step();
    const session = currentSession();
    if (!isSettled && watching !== session) void watch(session);
  };
};
