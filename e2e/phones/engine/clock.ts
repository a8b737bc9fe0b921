type Timer = { due: number; run: () => void };

const engineTimeout = setTimeout;
const EngineDate = Date;

/** Time does not pass here by itself: it jumps to what is due next, so that nobody has to wait. */
export const createClock = (startedAt: number) => {
  const timers = new Map<number, Timer>();
  let time = 0;
  let lastId = 0;
  let isOver = false;

  class PhoneDate extends EngineDate {
    constructor(...given: unknown[]) {
      super(...((given.length > 0 ? given : [startedAt + time]) as [number]));
    }
    static override now = () => startedAt + time;
  }
  Object.assign(globalThis, { Date: PhoneDate });

  const takeNext = () => {
    const [first, ...others] = timers;
    if (!first) return undefined;
    const [id, timer] = others.reduce(
      (next, one) => (one[1].due < next[1].due ? one : next),
      first,
    );
    timers.delete(id);
    return timer;
  };
  const pass = () => {
    const timer = takeNext();
    if (isOver || !timer) return;
    time = Math.max(time, timer.due);
    timer.run();
    // The engine does what promises have brought after each of its own tasks.
    engineTimeout(pass, 0);
  };
  engineTimeout(pass, 0);

  return {
    now: () => time,
    later: (run: () => void, delay: number) => {
      lastId += 1;
      timers.set(lastId, { due: time + Math.max(delay, 0), run });
      return lastId;
    },
    forget: (id: number) => void timers.delete(id),
    stop: () => {
      isOver = true;
    },
  };
};
