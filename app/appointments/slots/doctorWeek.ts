import { timeFormatLong } from '@/core/constants/dateFormats';
import { dayNames, weekObject } from '@/core/constants/weekdays';
import dayjs from '@/localization/dayjs';

/** "HH:mm:ss": UTC in the reply, the phone's own time everywhere else. */
export type WorkingPeriod = { readonly start_time: string; readonly end_time: string };

export type DoctorWorkingDay = {
  /** "MONDAY". */
  readonly day: string;
  readonly is_working: boolean;
  readonly available_hours: readonly WorkingPeriod[];
};

export type DoctorLeave = { readonly start_date: string; readonly end_date: string };

const isNamed = (name: string, { day }: DoctorWorkingDay) =>
  name.toUpperCase() === day.toUpperCase();

const placeInWeek = (entry: DoctorWorkingDay) =>
  weekObject.findIndex(({ name }) => isNamed(name, entry));

/** Monday first. */
export const sortDates = (days: readonly DoctorWorkingDay[]) =>
  [...days].sort((one, other) => placeInWeek(one) - placeInWeek(other));

const localTime = (utcTime: string) =>
  dayjs.utc(`2017-02-02T${utcTime}`).local().format(timeFormatLong);

/** Only the times are UTC: the weekday is the clinic's, and stays whatever day they fall on. */
export const localWeek = (days: readonly DoctorWorkingDay[]): DoctorWorkingDay[] =>
  sortDates(days).map((entry) => ({
    ...entry,
    available_hours: entry.available_hours.map(({ start_time, end_time }) => ({
      start_time: localTime(start_time),
      end_time: localTime(end_time),
    })),
  }));

/** The entries for the weekday of this "YYYY-MM-DD". */
export const availabilityOn = (date: string, week: readonly DoctorWorkingDay[]) =>
  week.filter((entry) => isNamed(dayNames[dayjs(date).day()], entry));

/** The entry's weekday as the app's language calls it. */
export const weekdayName = (entry: DoctorWorkingDay) => {
  const weekday = dayNames.findIndex((name) => isNamed(name, entry));
  return weekday < 0 ? entry.day : dayjs().day(weekday).format('dddd');
};

/** Weekday numbers, with Sunday 0. A weekday without an entry is one of them. */
export const getNotWorkingDays = (week: readonly DoctorWorkingDay[]) =>
  dayNames.flatMap((name, weekday) =>
    week.some((entry) => entry.is_working && isNamed(name, entry)) ? [] : weekday,
  );

export const isOnLeave = (date: string, leaves: readonly DoctorLeave[]) => {
  const midnight = dayjs(date).valueOf();
  return leaves.some(
    ({ start_date, end_date }) =>
      dayjs(start_date).valueOf() <= midnight && midnight <= dayjs(end_date).valueOf(),
  );
};
