import { isYearFirst } from '@/localization/dates';
import { translations } from '@/localization/translations';

export type DateBounds = { earliest?: Date; latest?: Date };
export type DatePart = 'day' | 'month' | 'year';

/** As the language writes a date. */
export const partsInOrder = (): readonly DatePart[] =>
  isYearFirst() ? ['year', 'month', 'day'] : ['day', 'month', 'year'];

export const datePartNames = (): Record<DatePart, string> => ({
  day: translations.date_part_day,
  month: translations.date_part_month,
  year: translations.date_part_year,
});

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);

const lastDayOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** The same date, or the nearest day within the bounds. */
export const withinBounds = (date: Date, { earliest, latest }: DateBounds) => {
  if (earliest && date < startOfDay(earliest)) return earliest;
  if (latest && startOfDay(date) > latest) return latest;
  return date;
};

/** What can be chosen beside the date's other parts; months are counted from 0. */
export const dateChoices = (date: Date, bounds: DateBounds): Record<DatePart, number[]> => {
  const year = date.getFullYear();
  const month = date.getMonth();
  const { earliest = new Date(1900, 0, 1), latest = new Date(2100, 11, 31) } = bounds;
  const isFirstYear = year === earliest.getFullYear();
  const isLastYear = year === latest.getFullYear();
  const isFirstMonth = isFirstYear && month === earliest.getMonth();
  const isLastMonth = isLastYear && month === latest.getMonth();
  return {
    year: range(earliest.getFullYear(), latest.getFullYear()),
    month: range(isFirstYear ? earliest.getMonth() : 0, isLastYear ? latest.getMonth() : 11),
    day: range(
      isFirstMonth ? earliest.getDate() : 1,
      isLastMonth ? latest.getDate() : lastDayOf(year, month),
    ),
  };
};

/** The date with one part changed: 31 January becomes 28 February, and the time of day stays. */
export const withDatePart = (date: Date, part: DatePart, value: number, bounds: DateBounds) => {
  const year = part === 'year' ? value : date.getFullYear();
  const month = part === 'month' ? value : date.getMonth();
  const day = Math.min(part === 'day' ? value : date.getDate(), lastDayOf(year, month));
  const changed = new Date(date);
  changed.setFullYear(year, month, day);
  return withinBounds(changed, bounds);
};
