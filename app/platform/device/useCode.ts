import { useEffect, useEffectEvent, useState } from 'react';

import { REQUEST_TIME_LIMIT, withinTime } from './timeLimit';

/**
 * Code that is loaded when it is first wanted. Where a browser does not get it in time, that is told,
 * and it is asked for again when it is next wanted. React's `lazy` would wait without end, or take
 * the screen down with all that was typed in it.
 */
export const useCode = <Code extends object>(
  load: () => Promise<Code>,
  isWanted: boolean,
  onFailure: () => void,
) => {
  const [code, setCode] = useState<Code>();
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    if (!isWanted || code) return;
    let isAwaited = true;
    withinTime(REQUEST_TIME_LIMIT, load).then(setCode, () => isAwaited && fail());
    return () => {
      isAwaited = false;
    };
  }, [load, isWanted, code]);
  return code;
};
