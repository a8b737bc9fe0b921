import { useEffect, useReducer } from 'react';

import { OptimizelyManager } from './OptimizelyManager';

/** Draws again when the feature flags come, which is after the first screen. */
export const useFeatureFlags = () => {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useEffect(() => OptimizelyManager.onRules(drawAgain), []);
};
