import { useEffect, useState } from 'react';

export const LONGEST_HOLD = 5000;

/** A wait keeps people on the screen for as long as an answer usually takes, and no longer. */
export const useIsHeld = (isWaiting: boolean) => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOverdue(true), LONGEST_HOLD);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isWaiting]);
  return isWaiting && !isOverdue;
};
