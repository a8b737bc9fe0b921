/** After this long without an answer, people are better served by another try. */
export const REQUEST_TIME_LIMIT = 30_000;
/** Enough for a series of photos that share a poor connection. */
export const UPLOAD_TIME_LIMIT = 300_000;

/**
 * Rejects and stops the request where it has not been answered, body and all, in time. A download
 * may take longer as long as it calls `onSignOfLife`, with which the time begins anew.
 */
export const withinTime = <Result>(
  limit: number,
  ask: (signal: AbortSignal, onSignOfLife: () => void) => Promise<Result>,
): Promise<Result> =>
  new Promise((resolve, reject) => {
    const controller = new AbortController();
    const giveUp = () => {
      reject(new Error(`No answer within ${limit / 1000} seconds`));
      controller.abort();
    };
    let timer = setTimeout(giveUp, limit);
    const waitAnew = () => {
      clearTimeout(timer);
      timer = setTimeout(giveUp, limit);
    };
    void ask(controller.signal, waitAnew)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });

const PAUSE = 50;

const lookUntil = async (isSo: () => boolean, signal: AbortSignal): Promise<void> => {
  if (isSo() || signal.aborted) return;
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  await lookUntil(isSo, signal);
};

/** Waits for something that can only be looked at, and rejects where it does not come in time. */
export const untilSo = (limit: number, isSo: () => boolean) =>
  withinTime(limit, (signal) => lookUntil(isSo, signal));
