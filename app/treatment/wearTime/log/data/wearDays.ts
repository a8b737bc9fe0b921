import { userSwitched, userWeared22Hr } from '@/core/constants/calendarLook';
import type { CalendarDot, CalendarMarks } from '@/core/constants/calendarLook';
import { Hr22InSec, Hr24InSec } from '@/core/constants/limits';
import type { WearTime } from '@/core/records/Treatment';
import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import type { DayBalance } from '../../editing/durationRules';
import { alignerOn } from './alignerDays';
import type { TimelineDay } from './alignerDays';
import { addDays, getDaysBetweenDates, weekOf } from './days';
import type { HeldLog } from './heldLog';
import { isCounted } from './logRequests';
import type { WearLogRecord } from './logRequests';

type DayEntry = Pick<WearLogRecord, 'start' | 'duration' | 'user_date_str'>;

const isOpenPause = ({ type, end, duration }: WearLogRecord) =>
  type === 'PAUSE' && !end && !duration;

/** The log may hold a pause that nobody ended, of an earlier treatment: the timer says which runs. */
const runningPause = (records: readonly WearLogRecord[], timer: WearTime | undefined) => {
  if (timer && !timer.is_paused) return undefined;
  const since = timer?.pause_start_time_in_utc;
  return records.find(
    (record) => isOpenPause(record) && (!since || dayOf(record.start) === dayOf(since)),
  );
};

const secondsToMidnight = (instant: string) =>
  dayjs(instant).add(1, 'day').startOf('day').diff(dayjs(instant).startOf('second'), 'second');

/** An open pause takes the rest of its first day, and all of each day after. */
export const getWearTimeFromDangledPause = (start: string, lastDay: string): DayEntry[] =>
  getDaysBetweenDates({ from: dayOf(start), to: lastDay }).map((day, index) =>
    index === 0
      ? { start, duration: secondsToMidnight(start) }
      : { start: day, duration: Hr24InSec },
  );

/** A day's first entry stands for it, with the seconds of them all. */
export const removeDulicateObject = (entries: readonly DayEntry[]) => {
  const days = new Map<string, DayEntry>();
  for (const entry of entries) {
    const day = dayOf(entry.start);
    const first = days.get(day);
    days.set(day, first ? { ...first, duration: first.duration + entry.duration } : entry);
  }
  return days;
};

export type LogDay = {
  readonly date: string;
  /** Absent for a day that is not over, or whose log has not arrived. */
  readonly balance?: DayBalance;
  readonly aligner?: TimelineDay;
  readonly isOver: boolean;
  /** Its log and its aligner have both arrived. */
  readonly isLoaded: boolean;
};

type Setting = {
  treatmentStartDate: string;
  /** The last day that is over. */
  lastDay: string;
  timer: WearTime | undefined;
};

/** What the log says of each day. */
export const readDays = (held: HeldLog, { treatmentStartDate, lastDay, timer }: Setting) => {
  const { treatmentWeartime: records, treatmentTimeline, loggedDays, timelineDays } = held;
  const firstDay = dayOf(treatmentStartDate);
  const open = runningPause(records, timer);
  const pausedOn = removeDulicateObject([
    ...records.filter(isCounted),
    ...(open ? getWearTimeFromDangledPause(open.start, lastDay) : []),
  ]);

  // A day of which the server has no entry at all was not worn.
  const balanceOf = (date: string): DayBalance | undefined => {
    if (!loggedDays.has(date)) return undefined;
    const length = date === firstDay ? secondsToMidnight(treatmentStartDate) : Hr24InSec;
    const seconds = Math.round(pausedOn.get(date)?.duration ?? length);
    const paused = Math.min(Math.max(seconds, 0), length);
    return { paused, worn: length - paused };
  };

  const day = (date: string): LogDay => ({
    date,
    balance: balanceOf(date),
    aligner: timelineDays.has(date) ? alignerOn(treatmentTimeline, date) : undefined,
    isOver: date <= lastDay,
    isLoaded: loggedDays.has(date) && timelineDays.has(date),
  });

  const getWeekSummary = (date: string) => getDaysBetweenDates(weekOf(date)).map(day);

  const past7days = (to: string) => {
    const from = addDays(to, -6);
    return getDaysBetweenDates({ from: from < firstDay && firstDay <= to ? firstDay : from, to });
  };

  /** Hours a day, to one decimal; not known while one of the days is not. */
  const getPast7daysAverage = (date: string) => {
    const days = past7days(date);
    const sum = days.reduce((total, each) => total + (balanceOf(each)?.worn ?? NaN), 0);
    return Number.isNaN(sum) ? undefined : Math.round(sum / days.length / 360) / 10;
  };

  /** Whether all has arrived that the page of this day shows. */
  const isPageLoaded = (date: string) =>
    getPast7daysAverage(date) !== undefined &&
    getWeekSummary(date).every(({ isOver, isLoaded }) => isLoaded || !isOver);

  // The first day, too, is measured against a full day here: it earns the dot with few pauses.
  const marks = (): CalendarMarks => {
    const dots = new Map<string, CalendarDot[]>();
    for (const [date, { duration, user_date_str = date }] of pausedOn)
      if (loggedDays.has(date) && Hr24InSec - duration >= Hr22InSec)
        dots.set(user_date_str, [userWeared22Hr]);
    for (const date of Object.keys(treatmentTimeline))
      if (date <= lastDay) dots.set(date, [...(dots.get(date) ?? []), userSwitched]);
    return Object.fromEntries([...dots].map(([date, ofDay]) => [date, { dots: ofDay }]));
  };

  return { day, getWeekSummary, getPast7daysAverage, isPageLoaded, marks };
};
