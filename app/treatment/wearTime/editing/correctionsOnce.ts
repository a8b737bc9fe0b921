/** All figures are a day's paused seconds, or a change of them. */
type Correction = {
  /** Names the day that is corrected. */
  day: string;
  /** The figure by which the patient chose the change. */
  shown: number;
  change: number;
  /** The figure that the server has now; nothing where it cannot be had. */
  reload: () => Promise<number | undefined>;
  send: (change: number) => Promise<boolean>;
};

/** It would take the day from one figure to the other. */
type Unanswered = { change: number; from: number; to: number };

/**
 * The server adds up every correction it gets, and one that seemed to fail may only have lost its reply.
 * So the next try on that day first looks whether it arrived, and sends only what is still missing.
 * The function that this makes gives whether the day now stands as the patient wanted.
 */
export const correctionsOnce = () => {
  const unanswered = new Map<string, Unanswered>();

  return async ({ day, shown, change, reload, send }: Correction) => {
    const last = unanswered.get(day);
    const before = last ? await reload() : shown;
    if (before === undefined) return false;

    // The same change again is another try at the same goal, whatever has been shown since.
    const goal = last?.change === change ? last.to : shown + change;
    // Where something else has changed the day too, nothing can be told.
    const canTell = before === last?.from || before === last?.to;
    const missing = canTell ? goal - before : change;
    const isDone = missing === 0 || (await send(missing));
    if (isDone) unanswered.delete(day);
    else unanswered.set(day, { change, from: before, to: before + missing });
    return isDone;
  };
};
