import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { isAppInFront, onAppStateChange } from '@/platform/device/appState';

import { askQuietly } from './failedLoads';

const MINUTE = 60_000;
const SOME_MINUTES = 3 * MINUTE;
const HOUR = 60 * MINUTE;

/** For what the person changes on other screens: loads it anew at each return to this one. */
export const useReloadEachTime = (reload: () => unknown) => {
  const hasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasShown.current) void reload();
      hasShown.current = true;
    }, [reload]),
  );
};

/**
 * For what others change, such as the clinic its visits: loads it anew, unnoticed, when somebody comes back
 * to the screen or to the app after some minutes, and every hour while it stays in view. A failure leaves
 * what shows. `reload` stays the same function; without one, what shows is held until there is one again.
 */
export const useReloadOnReturn = (reload?: () => unknown) => {
  const loadedAt = useRef(0);
  useFocusEffect(
    useCallback(() => {
      const look = () => {
        // Only this clock goes on while a phone sleeps; it can be set back.
        if (!reload || Math.abs(Date.now() - loadedAt.current) < SOME_MINUTES) return;
        loadedAt.current = Date.now();
        askQuietly(reload);
      };
      loadedAt.current ||= Date.now();
      look();
      const stopFollowing = onAppStateChange((state) => state === 'active' && look());
      const timer = setInterval(() => isAppInFront() && look(), HOUR);
      return () => {
        stopFollowing();
        clearInterval(timer);
      };
    }, [reload]),
  );
};
