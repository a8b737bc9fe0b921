import { useCallback, useEffect } from 'react';

/** Asks once more for something that a screen still lacks. */
type Ask = () => unknown;

const failed = new Set<Ask>();

/** To be called while it is lacking; what it gives ends that. */
export const noteFailed = (ask: Ask) => {
  failed.add(ask);
  return () => void failed.delete(ask);
};

let isRepeating = false;

/** True for requests that nobody has asked for: their failure was told the first time. */
export const isRepeated = () => isRepeating;

/**
 * Also for what follows a change whose end was just told: after a failure it may well fail alike, and after a success
 * its alert would take that back. Only what `ask` requests before it first waits is quiet: later on, its requests can't
 * be told from those of a press.
 */
export const askQuietly = (ask: Ask) => {
  const wasRepeating = isRepeating;
  isRepeating = true;
  try {
    ask();
  } finally {
    isRepeating = wasRepeating;
  }
};

/** One "Try again" is for everything that failed, and so is a connection that is back. */
export const askFailedAgain = (except?: Ask) =>
  askQuietly(() => [...failed].filter((ask) => ask !== except).forEach((ask) => ask()));

/**
 * For a screen that loads without `useLoad`: while it lacks something, that is asked for again together
 * with all else that failed. Gives what its "Try again" calls. `ask` stays the same function.
 */
export const useAskAgain = <Answer>(isLacking: boolean, ask: () => Answer) => {
  useEffect(() => (isLacking ? noteFailed(ask) : undefined), [isLacking, ask]);
  return useCallback(() => {
    askFailedAgain(ask);
    return ask();
  }, [ask]);
};
