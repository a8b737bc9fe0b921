import { useState } from 'react';

import { useTimeout } from '@/platform/device/useTimeout';

const STAYS = 500;

/** A flag that goes off by itself, half a second after it was last turned on. */
export const useBriefLoader = (isOnAtFirst = false) => {
  const [turn, setTurn] = useState(isOnAtFirst ? 1 : 0);
  useTimeout(() => setTurn(0), STAYS, turn);
  return [turn > 0, () => setTurn((current) => current + 1)] as const;
};
