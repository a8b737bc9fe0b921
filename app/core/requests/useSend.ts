import { useCallback, useEffect, useRef, useState } from 'react';

import { answerOf, isBody } from './answers';
import type { Answer, ErrorRecord } from './apiCall';
import { isErrorRecord } from './errorRecord';

type Sending<Body, Name> = {
  /** Tells apart the buttons that share a hook. */
  name?: Name;
  onSuccess?: (body: Body) => unknown;
  /** Without an error record, the request gave nothing. */
  onFailure?: (error: ErrorRecord | undefined) => unknown;
};

/**
 * Sends one thing at a time: until a request and its handler are done, further presses do nothing, also
 * those of other buttons that share the hook. The handlers run only while the screen is there, so what
 * has to happen in any case belongs in `request`. `send` gives whether it succeeded for a screen that
 * is still there.
 *
 *     const { send, isSending } = useSend();
 *     const save = () => send(() => editProfile(form), { onSuccess: navigation.goBack });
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
      request: () => Promise<Answer<Body>>,
      { name, onSuccess, onFailure }: Sending<Body, Name> = {},
    ): Promise<boolean> => {
      if (isBusy.current) return false;
      isBusy.current = true;
      setRunning({ name });
      const answer = await answerOf(request);
      if (isOpen.current)
        await answerOf(() =>
          isBody(answer)
            ? onSuccess?.(answer)
            : onFailure?.(isErrorRecord(answer) ? answer : undefined),
        );
      isBusy.current = false;
      setRunning(undefined);
      return isOpen.current && isBody(answer);
    },
    [],
  );

  return { send, isSending: running !== undefined, sendingName: running?.name };
};
