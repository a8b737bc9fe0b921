import type { ErrorRecord } from './errorRecord';
import { sendOnce, tellEnd } from './sendOnce';
import type { Change } from './sendOnce';
import { takingTurns } from './takingTurns';

type ChangeInOrder<Body> = Change<Body> & {
  /** Asked when its turn has come, and says so itself where it is no. */
  mayGo?: () => Promise<boolean>;
};

/** It was made, but by then another had been asked for: the end of that one is told. */
export const OVERTAKEN: ErrorRecord = { error: true };

/**
 * For changes that the server goes by in the order in which they arrive: each goes out once, and after
 * the one before it has ended. It gives what a request with alerts would. `onFoundMade` is for one that
 * seemed to have failed and was made after all, unless another has taken its place since.
 */
export const sendingInOrder = (name: string) => {
  const inTurn = takingTurns(name);
  const newest = new Map<string, unknown>();
  return <Body>(change: ChangeInOrder<Body>, onFoundMade?: (body: object) => unknown) => {
    newest.set(change.name, change);
    const isNewest = () => newest.get(change.name) === change;
    return inTurn(async () => {
      if (change.mayGo && !(await change.mayGo())) return { error: true as const };
      const end = await sendOnce(change);
      if (end.was === 'open')
        void end.later.then((wasMade) => wasMade && isNewest() && onFoundMade?.({}));
      // What waits behind it has an end of its own to tell.
      if (isNewest()) return tellEnd(end);
      return end.was === 'made' ? OVERTAKEN : { error: true as const };
    });
  };
};
