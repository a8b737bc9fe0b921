import { useEffect, useState } from 'react';

import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { onAppStateChange } from '@/platform/device/appState';

/** A timer of many days would run over, and fire at once. */
const LONGEST_WAIT = 24 * 60 * 60 * 1000;

/** The present, as closely as it takes to tell which of these moments have passed. */
export const useNowPassing = (moments: readonly Dayjs[]) => {
  const [now, setNow] = useState(() => dayjs());
  const next = Math.min(...moments.filter((moment) => moment.isAfter(now)).map(Number));

  useEffect(() => {
    const wait = Math.min(next - Date.now(), LONGEST_WAIT);
    const timer = setTimeout(() => setNow(dayjs()), wait);
    return () => clearTimeout(timer);
  }, [next, now]);

  // A phone that sleeps runs no timers.
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') setNow(dayjs());
      }),
    [],
  );

  return now;
};
