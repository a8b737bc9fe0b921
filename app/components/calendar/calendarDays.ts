import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import { twoDigits } from '@/localization/formatters';

// Days are local "YYYY-MM-DD" texts, which sort as the days do. A month is named by its first day.

/** `month` counts from 1. */
export type CalendarDay = { dateString: string; year: number; month: number; day: number };

export type DayMark = {
  /** One dot: the theme's, or of `dotColor`. */
  readonly marked?: boolean;
  readonly dotColor?: string;
  readonly dots?: readonly { readonly key: string; readonly color: string }[];
  readonly selected?: boolean;
  readonly selectedColor?: string;
  readonly borderColor?: string;
  readonly textColor?: string;
  /** What the mark means, for screen readers, which see no colours. */
  readonly label?: string;
};

export type DayRules = {
  markedDates?: Readonly<Record<string, DayMark | undefined>>;
  /** The first and last day that can be pressed. Empty: no bound. */
  minDate?: string;
  maxDate?: string;
  /** Days between them that can't be pressed either. */
  isClosed?: (day: string) => boolean;
  /** The weekday that weeks begin with: Sunday, unless 1 makes it Monday. */
  firstDay?: 0 | 1;
};

export const calendarDay = (dateString: string): CalendarDay => {
  const date = dayjs(dateString);
  return { dateString, year: date.year(), month: date.month() + 1, day: date.date() };
};

export const addMonths = (day: string, count: number) => dayOf(dayjs(day).add(count, 'month'));

/** What is no day counts as today. */
export const monthOf = (day?: string) =>
  dayOf((day && dayjs(day).isValid() ? dayjs(day) : dayjs()).startOf('month'));

/** Seven places a week; those of the neighbouring months are empty. */
export const weeksOf = (month: string, firstDay = 0): (string | undefined)[][] => {
  const first = dayjs(month);
  const lead = (first.day() - firstDay + 7) % 7;
  const length = first.daysInMonth();
  return Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, place) => {
      const day = week * 7 + place - lead + 1;
      return day < 1 || day > length ? undefined : `${month.slice(0, 8)}${twoDigits(day)}`;
    }),
  );
};

export const isDayOpen = (day: string, rules: DayRules) => {
  const { minDate, maxDate, isClosed } = rules;
  if ((minDate && day < minDate) || (maxDate && day > maxDate)) return false;
  return !isClosed?.(day);
};

const keySteps: Partial<Record<string, { by: [number, 'day' | 'month']; onward: number }>> = {
  ArrowLeft: { by: [-1, 'day'], onward: -1 },
  ArrowRight: { by: [1, 'day'], onward: 1 },
  ArrowUp: { by: [-7, 'day'], onward: -7 },
  ArrowDown: { by: [7, 'day'], onward: 7 },
  PageUp: { by: [-1, 'month'], onward: 1 },
  PageDown: { by: [1, 'month'], onward: -1 },
};

const SEARCHED_STEPS = 62;

/** The open day that a key leads to: the same day where there is none, nothing for other keys. */
export const dayAfterKey = (day: string, key: string, rules: DayRules) => {
  const step = keySteps[key];
  if (!step) return undefined;
  const aim = dayjs(day).add(...step.by);
  for (let count = 0; count < SEARCHED_STEPS; count += 1) {
    const next = dayOf(aim.add(count * step.onward, 'day'));
    if (isDayOpen(next, rules)) return next;
  }
  return day;
};
