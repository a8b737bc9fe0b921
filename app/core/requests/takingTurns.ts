import { oneWindowAtATime } from '@/platform/storage/otherWindows';

import { answerOf } from './answers';
import { currentSession } from './session/session';

/**
 * A queue that does one piece of work after the other, with a name also across the browser's windows.
 * What still waits at a sign-out is dropped.
 */
export const takingTurns = (name?: string) => {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>) => {
    const session = currentSession();
    const step = () => (session === currentSession() ? answerOf(work) : undefined);
    const turn = last.then(() => (name ? oneWindowAtATime(name, async () => step()) : step()));
    last = turn;
    return turn;
  };
};
