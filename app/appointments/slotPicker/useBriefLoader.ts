import { useEffect, useState } from 'react';

const STAYS = 500;

/** A flag that goes off by itself, half a second after it was last turned on. */
export const useBriefLoader = (isOnAtFirst = false) => {
  const [turn, setTurn] = useState(isOnAtFirst ? 1 : 0);
  useEffect(() => {
    if (turn === 0) return;
    const timer = setTimeout(() => setTurn(0), STAYS);
    return () => clearTimeout(timer);
  }, [turn]);
  return [turn > 0, () => setTurn((current) => current + 1)] as const;
};
