import { useEffect, useRef, useState } from 'react';

const SECOND = 1000;

/** One of these clocks may stand still while the phone sleeps, the other can be put back. */
const startStopwatch = () => {
  const [running, set] = [performance.now(), Date.now()];
  return () => Math.max(performance.now() - running, Date.now() - set);
};

/**
 * Milliseconds left, in whole seconds; it stands still while it is not running. The clock counts and
 * not the ticks, which stop while people look up their code in another app.
 */
export const useCountdown = (duration: number, isRunning = true) => {
  const [left, setLeft] = useState(duration);
  const latest = useRef(duration);
  useEffect(() => {
    if (!isRunning || latest.current === 0) return;
    const total = latest.current;
    const elapsed = startStopwatch();
    const timer = setInterval(() => {
      latest.current = Math.max(0, Math.round((total - elapsed()) / SECOND) * SECOND);
      setLeft(latest.current);
      if (latest.current === 0) clearInterval(timer);
    }, SECOND);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
};
