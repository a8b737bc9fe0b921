import { useEffect, useRef, useState } from 'react';

const SECOND = 1000;

/**
 * Milliseconds left, in whole seconds; it stands still while it is not running. The clock counts and
 * not the ticks, which stop while people look up their code in another app.
 */
export const useCountdown = (duration: number, isRunning = true) => {
  const [left, setLeft] = useState(duration);
  const latest = useRef(duration);
  useEffect(() => {
    if (!isRunning || latest.current === 0) return;
    const end = Date.now() + latest.current;
    const timer = setInterval(() => {
      latest.current = Math.max(0, Math.round((end - Date.now()) / SECOND) * SECOND);
      setLeft(latest.current);
      if (latest.current === 0) clearInterval(timer);
    }, SECOND);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
};
