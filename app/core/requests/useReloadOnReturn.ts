import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { isAppInFront, onAppStateChange } from '@/platform/device/appState';

import { askQuietly } from './failedLoads';

const MINUTE = 60_000;
const SOME_MINUTES = 3 * MINUTE;
const HOUR = 60 * MINUTE;

/** In place of some minutes, for what nobody but the person changes, on other screens. */
export const EACH_TIME = 0;

/**
 * For what others change, such as the clinic its visits: loads it anew, unnoticed, when somebody comes back
 * to the screen or to the app after some minutes, and every hour while it stays in view. A failure leaves
 * what shows. `reload` stays the same function; without one, what shows is held until there is one again.
 */
export const useReloadOnReturn = (reload?: () => unknown, after = SOME_MINUTES) => {
  const loadedAt = useRef(0);
  useFocusEffect(
    useCallback(() => {
      const look = () => {
        // Only this clock goes on while a phone sleeps; it can be set back.
        if (!reload || Math.abs(Date.now() - loadedAt.current) < after) return;
        loadedAt.current = Date.now();
        // Whoever comes from changing it waits to see that.
        if (after === EACH_TIME) void reload();
        else askQuietly(reload);
      };
      if (loadedAt.current) look();
      else loadedAt.current = Date.now();

      if (after === EACH_TIME) return;
      const stopFollowing = onAppStateChange((state) => state === 'active' && look());
      const timer = setInterval(() => isAppInFront() && look(), HOUR);
      return () => {
        stopFollowing();
        clearInterval(timer);
      };
    }, [after, reload]),
  );
};
