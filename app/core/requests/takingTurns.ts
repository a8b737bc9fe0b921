import { answerOf } from './answers';
import { currentSession } from './session/session';

/** A queue that does one piece of work after the other. What still waits at a sign-out is dropped. */
export const takingTurns = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>) => {
    const session = currentSession();
    const turn = last.then(() => (session === currentSession() ? answerOf(work) : undefined));
    last = turn;
    return turn;
  };
};
