import { useEffect, useState } from 'react';

let tell = () => {};
export const isDrawn = new Promise<void>((resolve) => {
  tell = resolve;
});

/** Called once people see the screen that the start led them to. */
export const firstScreenIsDrawn = () => tell();

/** For what is drawn beside it, or over it. */
export const useHasFirstScreen = () => {
  const [hasFirstScreen, setHasFirstScreen] = useState(false);
  useEffect(() => {
    void isDrawn.then(() => setHasFirstScreen(true));
  }, []);
  return hasFirstScreen;
};
