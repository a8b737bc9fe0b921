/**
 * The phone's clock. A timer that is due while a request is under way begins anew: no time limit
 * runs out on a busy machine.
 */
export const createTimers = (isAsking: () => boolean) => {
  const timers = new Map<number, NodeJS.Timeout>();
  let isOver = false;
  return {
    now: () => performance.now(),
    later: (run: () => void, delay: number) => {
      if (isOver) return 0;
      const timer: NodeJS.Timeout = setTimeout(() => {
        if (isAsking() && delay > 0) return void timer.refresh();
        timers.delete(id);
        run();
      }, delay);
      const id = Number(timer);
      timers.set(id, timer);
      return id;
    },
    forget: (id: number) => {
      clearTimeout(timers.get(id));
      timers.delete(id);
    },
    end: () => {
      isOver = true;
      timers.forEach((timer) => clearTimeout(timer));
    },
  };
};
