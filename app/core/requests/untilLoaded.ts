import { answerOf, isRefused } from './answers';
import type { Answer } from './apiCall';
import { isErrorRecord } from './errorRecord';
import { noteFailed } from './failedLoads';
import { currentSession } from './session/session';

const waiting = new Map<unknown, () => void>();

/**
 * Gives the answer of a request that fills the store. Where it failed, it is made again together with
 * all else that failed, until it succeeds or its person has left. `load` stays the same function: one
 * that failed several times is asked for once.
 */
export const untilLoaded = async <Body>(load: () => Promise<Answer<Body>>) => {
  const session = currentSession();
  const answer = await answerOf(load);
  waiting.get(load)?.();
  waiting.delete(load);
  if (isErrorRecord(answer) && !isRefused(answer) && session === currentSession())
    waiting.set(
      load,
      noteFailed(() => {
        waiting.get(load)?.();
        if (session === currentSession()) void untilLoaded(load);
      }),
    );
  return answer;
};
