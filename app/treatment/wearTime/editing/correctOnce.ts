import type { Answer } from '@/core/requests/apiCall';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import type { ChangeEnd } from '@/core/requests/sendOnce';
import { takingTurns } from '@/core/requests/takingTurns';

/** All figures are a day's paused seconds, or a change of them. */
type Correction<Body> = {
  /** The day that is corrected, as "YYYY-MM-DD". */
  day: string;
  /** The figure by which the patient chose the change. */
  shown: number;
  change: number;
  /** The figure that the server has now; nothing where it cannot be had, and "gone" where there is none. */
  look: () => Promise<number | 'gone' | undefined>;
  /** Without an alert: what seems to have failed may have arrived. */
  send: (change: number) => Promise<Answer<Body>>;
};

const inTurn = takingTurns('wear corrections');

/**
 * The server adds up every correction it gets, so one whose answer was lost is known by the figure to
 * which it would take the day. The next one then sends what is missing from what the patient wants.
 * Failures are told.
 */
export const correctOnce = async <Body>({
  day,
  shown,
  change,
  look,
  send,
}: Correction<Body>): Promise<ChangeEnd<Body>> => {
  const corrected = await inTurn(async () => {
    const wanted = shown + change;
    let missing = change;
    const end = await sendOnce({
      name: `wear ${day}`,
      what: `${shown} ${wanted}`,
      isMade: async (what) => {
        const [from, to] = what.split(' ').map(Number);
        const paused = await look();
        if (typeof paused !== 'number') return paused;
        // Where something else has changed the day too, nothing can be told.
        if (paused === from || paused === to) missing = wanted - paused;
        return paused === to;
      },
      send: () => send(missing),
      isBrief: true,
    });
    tellEnd(end);
    return end;
  });
  return corrected ?? { was: 'failed' };
};
