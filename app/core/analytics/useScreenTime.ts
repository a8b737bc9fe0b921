import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { logScreenViewedEvent } from './screenTracking';

/** Reports how long a screen, or a part of one, had the focus. Without a name nothing is reported. */
export const useScreenTime = (
  screenName: string | undefined,
  properties?: Readonly<Record<string, unknown>>,
) => {
  const latest = useRef(properties);
  useEffect(() => {
    latest.current = properties;
  });
  useFocusEffect(
    useCallback(() => {
      if (!screenName) return;
      const since = new Date();
      return () => logScreenViewedEvent(since, screenName, latest.current);
    }, [screenName]),
  );
};
