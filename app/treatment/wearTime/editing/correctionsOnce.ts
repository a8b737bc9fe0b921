import { isBody, isRefused } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import type { Answer } from '@/core/requests/apiCall';
import { isErrorRecord } from '@/core/requests/errorRecord';

/** All figures are a day's paused seconds, or a change of them. */
type Correction = {
  /** Names the day that is corrected. */
  day: string;
  /** The figure by which the patient chose the change. */
  shown: number;
  change: number;
  /** The figure that the server has now; nothing where it cannot be had. */
  reload: () => Promise<number | undefined>;
  /** Without an alert: what seems to have failed may have arrived. */
  send: (change: number) => Promise<Answer<unknown>>;
};

/** It would take the day from one figure to the other. */
type Unanswered = { from: number; to: number };

/**
 * The server adds up every correction it gets, and one that seemed to fail may only have lost its reply.
 * So the day's figure is looked at before anybody hears of a failure. Where it cannot be had either, the
 * next try on that day looks first, and sends what is still missing from what the patient then wants.
 * The function that this makes gives whether the day now stands as the patient wanted.
 */
export const correctionsOnce = () => {
  const unanswered = new Map<string, Unanswered>();

  return async ({ day, shown, change, reload, send }: Correction) => {
    const last = unanswered.get(day);
    const before = last ? await reload() : shown;
    if (before === undefined) return false;

    // Where something else has changed the day too, nothing can be told.
    const canTell = before === last?.from || before === last?.to;
    const missing = canTell ? shown + change - before : change;
    const goal = before + missing;

    const hasArrived = async () => {
      const answer = await send(missing);
      if (isBody(answer)) return true;
      const now = isRefused(answer) ? before : await reload();
      if (now !== goal && isErrorRecord(answer)) showHeldFailure(answer);
      return now === goal;
    };
    const isDone = missing === 0 || (await hasArrived());
    if (isDone) unanswered.delete(day);
    else unanswered.set(day, { from: before, to: goal });
    return isDone;
  };
};
