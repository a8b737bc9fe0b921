import { useCallback, useEffect, useRef, useState } from 'react';

import { notePlace } from '@/core/navigation/place';
import { noteAnswer } from '@/platform/modals/layers';
import { DOUBLE_TAP } from '@/platform/screen/onceSeen';

import { answerOf, isBody } from './answers';
import type { Answer } from './apiCall';
import type { ErrorRecord } from './errorRecord';
import { isErrorRecord } from './errorRecord';
import { currentSession } from './session/session';

type Sending<Body, Name> = {
  /** Tells apart the buttons that share a hook. */
  name?: Name;
  /** What the answer means for records, lists and toasts. It runs wherever the person is by now. */
  onSuccess?: (body: Body) => unknown;
  /** Then goes on to another page, or back: only for somebody who is still where the press was. */
  leadOn?: (body: Body) => unknown;
  /** In its place, for somebody who has gone on or back: says what the page would have shown. */
  tellElsewhere?: (body: Body) => unknown;
  /** Runs anywhere too. Without an error record, the request gave nothing. */
  onFailure?: (error: ErrorRecord | undefined) => unknown;
};

/**
 * Sends one thing at a time: until a request and its handlers are done, further presses do nothing, also
 * those of other buttons that share the hook. What was done stays done, so its handlers run although the
 * person has left the screen; only `leadOn` has lapsed then. Nobody hears of it after a sign-out.
 * `send` gives whether it succeeded for somebody who is still there. A request that seems to have failed,
 * and turns out later to have succeeded, calls `onFoundMade`: it then means and leads to the same.
 *
 *     const { send, isSending } = useSend();
 *     const save = () =>
 *       send(() => editProfile(form), { onSuccess: showSaved, leadOn: navigation.goBack });
 */
export const useSend = <Name extends string = never>() => {
  const [running, setRunning] = useState<{ name?: Name }>();
  // A second press can come before the screen is drawn again.
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const send = useCallback(
    async <Body>(
      request: (onFoundMade: (body: Body) => unknown) => Promise<Answer<Body>>,
      { name, onSuccess, leadOn, tellElsewhere, onFailure }: Sending<Body, Name> = {},
    ): Promise<boolean> => {
      if (isBusy.current) return false;
      isBusy.current = true;
      const pressedAt = performance.now();
      setRunning({ name });
      const session = currentSession();
      const isInFront = notePlace();
      const isHere = () => isOpen.current && isInFront();
      const succeed = (body: Body) =>
        answerOf(async () => {
          await onSuccess?.(body);
          const goesOn = isHere();
          // The second tap of a double tap would hit what lies there on the page that comes.
          if (goesOn && leadOn && performance.now() - pressedAt < DOUBLE_TAP) noteAnswer();
          await (goesOn ? leadOn : tellElsewhere)?.(body);
        });
      const answer = await answerOf(() => request(succeed));
      const isDone = isBody(answer);
      if (session === currentSession())
        await (isDone
          ? succeed(answer)
          : answerOf(() => onFailure?.(isErrorRecord(answer) ? answer : undefined)));
      isBusy.current = false;
      setRunning(undefined);
      return isDone && isHere();
    },
    [],
  );

  return { send, isSending: running !== undefined, sendingName: running?.name };
};
