import { useEffect, useState } from 'react';

import type * as Phone from './firstScreen';

let tell = () => {};
const isDrawn = new Promise<void>((resolve) => {
  tell = resolve;
});

/** Called once people see the screen that the start led them to. */
export const firstScreenIsDrawn: typeof Phone.firstScreenIsDrawn = () => tell();

/** What a start does not show waits for this, so that it does not slow the start down. */
export const afterFirstScreen: typeof Phone.afterFirstScreen = () => isDrawn;

export const useHasFirstScreen: typeof Phone.useHasFirstScreen = () => {
  const [hasFirstScreen, setHasFirstScreen] = useState(false);
  useEffect(() => {
    void isDrawn.then(() => setHasFirstScreen(true));
  }, []);
  return hasFirstScreen;
};
