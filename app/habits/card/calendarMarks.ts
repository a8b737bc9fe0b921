import type { DayMark } from '@/components/calendar/calendarDays';
import { Colors } from '@/core/constants/Colors';
import { dayOf } from '@/core/time/days';

import type { HabitLog } from '../requests';

export type Marks = Readonly<Record<string, DayMark>>;

/** A dot for each check-in; today is highlighted. */
export const marksOf = (logs: readonly HabitLog[], now: Date): Marks => {
  const dots = Object.fromEntries(
    logs.map(({ updatedAt }) => [dayOf(updatedAt), { marked: true }]),
  );
  const today = dayOf(now);
  return {
    ...dots,
    [today]: {
      selected: true,
      selectedColor: Colors.LIGHT_BLUE_50,
      ...(today in dots && { marked: true, dotColor: Colors.GREEN }),
    },
  };
};
