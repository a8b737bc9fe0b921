import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { wearAt } from './wearReading';
import type { WearReading } from './wearReading';

/** Today's reading, which goes on with the clock; or the seconds of a day that is over; or not known. */
export type Wear = WearReading | number | undefined;

/**
 * What `show` makes of the wear seconds, kept current while the screen has focus. The caller is drawn
 * again only when that changes, so `show` gives a plain value and is the same function each time.
 */
export const useWear = <Shown extends string | number | undefined>(
  time: Wear,
  show: (seconds: number | undefined) => Shown,
): Shown => {
  const first = () => show(typeof time === 'object' ? wearAt(time, time.at) : time);
  const [shown, setShown] = useState(first);
  const [source, setSource] = useState(time);
  if (!Object.is(time, source)) {
    setSource(time);
    setShown(first());
  }

  useFocusEffect(
    useCallback(() => {
      if (typeof time !== 'object') return;
      let next: ReturnType<typeof setTimeout>;
      // On the clock's own seconds, so that none is skipped. A paused count, too, restarts at midnight.
      const tick = () => {
        const now = Date.now();
        setShown(show(wearAt(time, now)));
        next = setTimeout(tick, 1000 - (now % 1000));
      };
      tick();
      return () => clearTimeout(next);
    }, [show, time]),
  );

  return shown;
};
