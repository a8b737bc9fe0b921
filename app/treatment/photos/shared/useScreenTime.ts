import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { logScreenViewedEvent } from '@/core/analytics/screenTracking';

type Options = { isShown?: boolean; properties?: Readonly<Record<string, unknown>> };

/** Logs how long the screen was looked at, each time that it stops showing. Keep `properties` stable. */
export const useScreenTime = (name: string, { isShown = true, properties }: Options) =>
  useFocusEffect(
    useCallback(() => {
      if (!isShown) return undefined;
      const since = new Date();
      return () => logScreenViewedEvent(since, name, properties);
    }, [name, isShown, properties]),
  );
