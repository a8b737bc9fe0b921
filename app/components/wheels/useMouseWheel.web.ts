import { useEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

const LINE = 20;
/** Two turns within that time are one movement of the hand. */
const PAUSE = 400;

/** Turns of the mouse wheel over a view, which the page then does not scroll by. */
export const useMouseWheel = (
  view: RefObject<ViewInstance | null>,
  turn: (pixels: number) => void,
) => {
  const latest = useRef(turn);
  useEffect(() => {
    latest.current = turn;
  });

  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    // A page that is being scrolled may carry the view under the pointer: it goes on scrolling.
    let scrolledAt = -PAUSE;
    const noteScroll = (event: WheelEvent) => {
      if (!event.defaultPrevented) scrolledAt = event.timeStamp;
    };
    const follow = (event: WheelEvent) => {
      if (event.timeStamp - scrolledAt < PAUSE) return;
      event.preventDefault();
      latest.current(event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1));
    };
    // React listens passively, and could not keep the page still.
    element.addEventListener('wheel', follow, { passive: false });
    window.addEventListener('wheel', noteScroll, { passive: true });
    return () => {
      element.removeEventListener('wheel', follow);
      window.removeEventListener('wheel', noteScroll);
    };
  }, [view]);
};
