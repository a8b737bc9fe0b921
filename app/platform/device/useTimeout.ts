import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onTime` once `subject` has stayed the same for `delay` milliseconds. Another subject
 * begins the time anew; while there is none, or it is false, no time runs.
 */
export const useTimeout = (onTime: () => void, delay: number, subject: unknown) => {
  const tell = useEffectEvent(onTime);
  useEffect(() => {
    if (!subject) return;
    const timer = setTimeout(() => tell(), delay);
    return () => clearTimeout(timer);
  }, [delay, subject]);
};
