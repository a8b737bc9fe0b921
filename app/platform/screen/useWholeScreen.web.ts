import { useEffect, useEffectEvent } from 'react';

import type * as Phone from './useWholeScreen';

const leave = () => {
  if (document.fullscreenElement) document.exitFullscreen().catch(() => undefined);
};

/** Where the browser gives no page the whole screen, it fills the window. */
export const useWholeScreen: typeof Phone.useWholeScreen = (page, onLeave) => {
  const tellLeave = useEffectEvent(onLeave);

  useEffect(() => {
    const element: unknown = page.current;
    if (!(element instanceof HTMLElement)) return;
    const followChange = () => {
      // With Escape or the browser's own button.
      if (!document.fullscreenElement) tellLeave();
    };
    element.requestFullscreen?.().catch(() => undefined);
    element.addEventListener('fullscreenchange', followChange);
    return () => {
      element.removeEventListener('fullscreenchange', followChange);
      leave();
    };
  }, [page]);

  return leave;
};
