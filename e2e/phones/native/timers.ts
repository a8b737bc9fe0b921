const real = { setTimeout, setInterval };

export const pause = (time: number) => new Promise((resolve) => real.setTimeout(resolve, time));

/**
 * Keeps track of the app's timers, so that they can end with it, its pollers and its SDKs' too.
 * One that is due while a request is under way begins anew: no time limit runs out on a busy machine.
 */
export const trackTimers = (isAsking: () => boolean) => {
  const timers: NodeJS.Timeout[] = [];
  const tracked =
    (start: (run: () => void, delay?: number) => NodeJS.Timeout) =>
    (run: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) => {
      const timer = start(() => (isAsking() ? timer.refresh() : run(...values)), delay);
      timers.push(timer);
      // A phone's timer is a number.
      return Number(timer);
    };
  Object.assign(globalThis, {
    setTimeout: tracked(real.setTimeout),
    setInterval: tracked(real.setInterval),
  });

  return async () => {
    // What was about to run may start another.
    while (timers.length > 0) {
      timers.splice(0).forEach((timer) => clearTimeout(timer));
      await pause(0);
    }
    Object.assign(globalThis, real);
  };
};
