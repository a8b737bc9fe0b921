import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { navigateTo } from '@/core/navigation/navigationService';
import { isBody } from '@/core/requests/answers';
import { useAskAgain } from '@/core/requests/failedLoads';
import { useAppSelector } from '@/core/store/hooks';
import { onAppStateChange } from '@/platform/device/appState';

import { isActive } from '../habitRules';
import { removeOldPushNotifications } from '../reminders/scheduling';
import { fetchHabits } from '../requests';
import { takeUpTimes } from '../setUp/saveReminders';

/** The last check-in may have been one whose answer was lost, or have come from another phone. */
const refresh = async () => {
  const answer = await fetchHabits();
  if (isBody(answer))
    void (answer.data.some(isActive) ? takeUpTimes() : removeOldPushNotifications());
  return answer;
};

/**
 * The person's habits, fetched whenever the screen or the app comes to the front. Somebody who has
 * none is taken to the introduction.
 */
export const useHabits = () => {
  const habits = useAppSelector((state) => state.habit.habits);
  const userId = useAppSelector((state) => state.auth.user.id);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>(
    userId ? 'loading' : 'loaded',
  );
  const navigation = useNavigation();
  const latestTurn = useRef(0);

  const handleFocus = useCallback(async () => {
    const turn = ++latestTurn.current;
    setStatus('loading');
    const answer = await refresh();
    if (turn !== latestTurn.current) return;
    setStatus(isBody(answer) ? 'loaded' : 'failed');
    if (!isBody(answer) || answer.data.length > 0 || !navigation.isFocused()) return;
    navigateTo('Profile', { screen: 'MyProfile' });
    navigateTo('OnBoardingWithMedia');
  }, [navigation]);
  const reload = useAskAgain(status === 'failed', handleFocus);

  useFocusEffect(
    useCallback(() => {
      if (!userId) return;
      void handleFocus();
      const stopListening = onAppStateChange((state) => state === 'active' && void refresh());
      return () => {
        // A late answer must not take anybody out of another screen.
        latestTurn.current += 1;
        stopListening();
      };
    }, [handleFocus, userId]),
  );

  return { habits, status, reload };
};
