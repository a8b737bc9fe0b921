import { dayNames } from '@/core/constants/weekdays';
import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import type { DoctorLeave, DoctorWorkingDay, WorkingPeriod } from './doctorRequests';
import type { Period } from './slotTimes';

/**
 * The clinics are seven to nine hours ahead of UTC: from this hour on, their next day has begun, and
 * a period of theirs that begins so late in UTC does so on the evening before its weekday.
 */
const NEXT_DAY_BEGINS = 16;

const DAY = 24 * 60 * 60_000;

const momentOn = (clinicDay: string, time: string) => {
  const moment = dayjs.utc(`${clinicDay}T${time}`);
  return moment.subtract(moment.hour() < NEXT_DAY_BEGINS ? 0 : 1, 'day').valueOf();
};

const periodOn = (clinicDay: string, { start_time, end_time }: WorkingPeriod): Period => {
  const [from, to] = [momentOn(clinicDay, start_time), momentOn(clinicDay, end_time)];
  return { from, to: from < to ? to : to + DAY };
};

/** A leave covers the periods that begin in it, and the days whose midnight lies in it. */
const isOnLeave = (clinicDay: string, { from }: Period, leaves: readonly DoctorLeave[]) =>
  leaves.some(({ start_date, end_date }) =>
    [from, dayjs(clinicDay).valueOf()].some(
      (moment) => dayjs(start_date).valueOf() <= moment && moment <= dayjs(end_date).valueOf(),
    ),
  );

/** When the doctor works on this "YYYY-MM-DD" of the phone, which may share two days of the clinic. */
export const hoursOn = (
  date: string,
  week: readonly DoctorWorkingDay[],
  leaves: readonly DoctorLeave[] = [],
): Period[] => {
  const day = dayjs(date);
  const begins = day.startOf('day').valueOf();
  const ends = day.add(1, 'day').startOf('day').valueOf();
  return [-1, 0, 1]
    .map((days) => day.add(days, 'day'))
    .flatMap((near) =>
      week
        .filter(
          (entry) =>
            entry.is_working && entry.day.toUpperCase() === dayNames[near.day()].toUpperCase(),
        )
        .flatMap(({ available_hours }) => available_hours)
        .map((period) => periodOn(dayOf(near), period))
        .filter((period) => !isOnLeave(dayOf(near), period, leaves)),
    )
    .map(({ from, to }) => ({ from: Math.max(from, begins), to: Math.min(to, ends) }))
    .filter(({ from, to }) => from < to)
    .sort((one, other) => one.from - other.from);
};

export type DayHours = { readonly date: string; readonly hours: readonly Period[] };

/** The days from Monday to Sunday around this one. */
export const weekAround = (date: string, week: readonly DoctorWorkingDay[]): DayHours[] =>
  [1, 2, 3, 4, 5, 6, 7].map((weekday) => {
    const day = dayOf(dayjs(date).isoWeekday(weekday));
    return { date: day, hours: hoursOn(day, week) };
  });
