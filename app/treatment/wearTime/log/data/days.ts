import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

/** Both days belong to it. */
export type DayRange = { readonly from: string; readonly to: string };

export const addDays = (day: string, count: number) => dayOf(dayjs(day).add(count, 'day'));

export const yesterday = () => dayOf(dayjs().subtract(1, 'day'));

export const getDaysBetweenDates = ({ from, to }: DayRange) => {
  const days: string[] = [];
  for (let day = dayjs(from); dayOf(day) <= to && day.isValid(); day = day.add(1, 'day'))
    days.push(dayOf(day));
  return days;
};

/** Monday to Sunday. */
export const weekOf = (day: string): DayRange => {
  const from = dayOf(dayjs(day).startOf('isoWeek'));
  return { from, to: addDays(from, 6) };
};

/** Far enough back to hold the switch to the aligner that was worn when the month began. */
const LEAD_DAYS = 20;

/** What is asked for to show these days: their whole months, as far as they are over. */
export const getDateRange = (days: DayRange, lastDay: string): DayRange | undefined => {
  const from = dayOf(dayjs(days.from).startOf('month').subtract(LEAD_DAYS, 'day'));
  const end = dayOf(dayjs(days.to).startOf('month').add(1, 'month'));
  return from > lastDay ? undefined : { from, to: end < lastDay ? end : lastDay };
};
