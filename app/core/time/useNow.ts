import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { onAppStateChange } from '@/platform/device/appState';

/** Just past the moment, at which "later than" holds. */
const MARGIN = 1000;
/** A timer of many days would run over, and fire at once. */
const LONGEST_WAIT = 24 * 60 * 60 * 1000;

/** The present, as closely as it takes to tell which of the moments that matter have passed. */
export const useNow = (momentsAt: (now: Dayjs) => readonly Dayjs[]) => {
  const [now, setNow] = useState(() => dayjs());
  const next = Math.min(
    ...momentsAt(now)
      .map(Number)
      .filter((moment) => moment >= Number(now)),
  );

  useEffect(() => {
    const wait = Math.min(next - Date.now() + MARGIN, LONGEST_WAIT);
    const timer = setTimeout(() => setNow(dayjs()), wait);
    return () => clearTimeout(timer);
  }, [next, now]);

  // A phone that sleeps runs no timers.
  useFocusEffect(
    useCallback(() => {
      setNow(dayjs());
      return onAppStateChange((state) => {
        if (state === 'active') setNow(dayjs());
      });
    }, []),
  );

  return now;
};
