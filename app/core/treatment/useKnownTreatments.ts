import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/** A request that fails empties the store's list of treatments; a screen keeps the one it had. */
export const useKnownTreatments = () => {
  const stored = useAppSelector(({ auth }) => auth.allTreatment);
  const [kept, setKept] = useState(stored);
  if (stored && stored !== kept) setKept(stored);
  return stored ?? kept;
};
