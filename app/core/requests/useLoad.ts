import { useCallback, useEffect, useRef, useState } from 'react';

import { answerOf, isBody } from './answers';
import type { Answer } from './apiCall';
import { useAskAgain } from './failedLoads';

export type Load<Body> = (
  | { status: 'loaded'; body: Body }
  /** It is idle while there is nothing to ask for. */
  | { status: 'idle' | 'loading' | 'failed'; body?: undefined }
) & {
  /** The body shows while a newer one is on its way. */
  isReloading: boolean;
  /** The body shows although a newer one could not be had. */
  isStale: boolean;
  /**
   * Gives the new body; nothing where it failed or was overtaken. What else failed is asked for again
   * too. Stays the same function.
   */
  reload: () => Promise<Body | undefined>;
  /** Changes what was loaded, as after a change that the server has confirmed. */
  change: (changed: (body: Body) => Body) => void;
};

type Held<Body> = { subject: string | null; body?: Body; last: 'running' | 'failed' | 'done' };

/**
 * Loads `request(...args)` when the screen opens. `args` are plain values and say what is loaded: when
 * they change, what was loaded goes and the new is asked for; while they are null, nothing is.
 *
 *     const reminder = useLoad(getSwitchReminder, treatmentId ? [treatmentId] : null);
 */
export const useLoad = <Args extends readonly unknown[], Body>(
  request: (...args: Args) => Promise<Answer<Body>>,
  args: Readonly<Args> | null,
): Load<Body> => {
  const subject = args && JSON.stringify(args);
  const [kept, setHeld] = useState<Held<Body>>({ subject, last: 'running' });
  const held: Held<Body> = kept.subject === subject ? kept : { subject, last: 'running' };
  if (held !== kept) setHeld(held);

  const wanted = useRef<{ subject: string | null; ask: () => Promise<Answer<Body>> }>(null);
  const latestTurn = useRef(0);
  useEffect(() => {
    wanted.current = args && { subject, ask: () => request(...args) };
  });
  useEffect(
    () => () => {
      wanted.current = null;
    },
    [],
  );

  const load = useCallback(async () => {
    if (!wanted.current) return undefined;
    const { subject: asked, ask } = wanted.current;
    const turn = ++latestTurn.current;
    const answer = await answerOf(ask);
    if (turn !== latestTurn.current || asked !== wanted.current?.subject) return undefined;
    const body = isBody(answer) ? answer : undefined;
    const end: Partial<Held<Body>> =
      body === undefined ? { last: 'failed' } : { last: 'done', body };
    setHeld((current) => (current.subject === asked ? { ...current, ...end } : current));
    return body;
  }, []);
  useEffect(() => {
    void load();
  }, [load, subject]);

  const loadAnew = useCallback(() => {
    setHeld((current) => ({ ...current, last: 'running' }));
    return load();
  }, [load]);
  const reload = useAskAgain(subject !== null && held.last === 'failed', loadAnew);

  const change = useCallback(
    (changed: (body: Body) => Body) =>
      setHeld((current) =>
        current.subject === subject && current.body !== undefined
          ? { ...current, body: changed(current.body) }
          : current,
      ),
    [subject],
  );

  const { body, last } = held;
  if (body !== undefined) {
    const [isReloading, isStale] = [last === 'running', last === 'failed'];
    return { status: 'loaded', body, isReloading, isStale, reload, change };
  }
  const status = subject === null ? 'idle' : last === 'failed' ? 'failed' : 'loading';
  return { status, isReloading: false, isStale: false, reload, change };
};
