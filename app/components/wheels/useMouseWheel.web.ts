import { useEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

const LINE = 20;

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
    const follow = (event: WheelEvent) => {
      event.preventDefault();
      latest.current(event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1));
    };
    // React listens passively, and could not keep the page still.
    element.addEventListener('wheel', follow, { passive: false });
    return () => element.removeEventListener('wheel', follow);
  }, [view]);
};
