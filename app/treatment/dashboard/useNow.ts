import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import dayjs from '@/localization/dayjs';
import { onAppStateChange } from '@/platform/device/appState';

import { EVENING_HOUR } from './rules/facts';

/** Just past the hour, at which "later than" holds. */
const MARGIN = 1000;

/** The present, as closely as the rules need it: they change their mind at midnight and in the evening. */
export const useNow = () => {
  const [now, setNow] = useState(() => dayjs());

  // A phone that sleeps runs no timers.
  useFocusEffect(
    useCallback(() => {
      setNow(dayjs());
      return onAppStateChange((state) => {
        if (state === 'active') setNow(dayjs());
      });
    }, []),
  );

  useEffect(() => {
    const evening = now.startOf('day').hour(EVENING_HOUR);
    const next = now.isAfter(evening) ? now.startOf('day').add(1, 'day') : evening;
    const timer = setTimeout(() => setNow(dayjs()), next.diff(dayjs()) + MARGIN);
    return () => clearTimeout(timer);
  }, [now]);

  return now;
};
