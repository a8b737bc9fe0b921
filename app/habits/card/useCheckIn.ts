import { useState } from 'react';

import type { UserHabit } from '@/core/records/Habit';
import { silent } from '@/core/requests/onFailure';
import { takingTurns } from '@/core/requests/takingTurns';
import { useSend } from '@/core/requests/useSend';
import { useTimeout } from '@/platform/device/useTimeout';

import { isOnDayOf } from '../habitRules';
import { fetchHabits } from '../requests';
import { checkIn } from './checkIn';

const REFUSAL_STAYS = 2000;
const CELEBRATION = 3500;

type CheckState = 'not_checked' | 'not_started' | 'already_checked';

type Handlers = {
  showConfetti?: (isShown: boolean) => void;
  handleHabitNotifications?: () => unknown;
  /** A refusal has been shown long enough. */
  onReset: () => void;
};

/** Goes on after the dashboard is left, but not for somebody who has signed out. */
const celebrate = ({ showConfetti, handleHabitNotifications }: Handlers) => {
  const inTurn = takingTurns();
  showConfetti?.(true);
  void inTurn(() => new Promise((resolve) => setTimeout(resolve, CELEBRATION)));
  void inTurn(() => fetchHabits(silent));
  void inTurn(async () => {
    handleHabitNotifications?.();
    showConfetti?.(false);
  });
};

export const useCheckIn = (habit: UserHabit, handlers: Handlers) => {
  const { send, isSending } = useSend();
  // It belongs to one record: a newly fetched one shows the card's own face again.
  const [refusal, setRefusal] = useState<{ of: UserHabit; state: CheckState }>();
  const checkState = refusal?.of === habit ? refusal.state : 'not_checked';

  const resetCardView = () => {
    setRefusal(undefined);
    handlers.onReset();
    // The check-in that came first may have been one whose reply was lost.
    if (checkState === 'already_checked') void fetchHabits();
  };
  useTimeout(resetCardView, REFUSAL_STAYS, checkState !== 'not_checked' && checkState);

  const follow = async () => {
    await fetchHabits(silent);
    handlers.handleHabitNotifications?.();
  };

  const markHabitProgress = () => {
    if (isOnDayOf(habit.createdAt, new Date())) setRefusal({ of: habit, state: 'not_started' });
    else
      void send(() => checkIn(habit, follow), {
        onSuccess: ({ wasLogged }) => {
          if (!wasLogged) return celebrate(handlers);
          setRefusal({ of: habit, state: 'already_checked' });
          // What this phone did not know of, its reminders have not followed yet.
          if (!isOnDayOf(habit.lastLogDate, new Date())) handlers.handleHabitNotifications?.();
        },
      });
  };

  return { checkState, isSending, markHabitProgress };
};
