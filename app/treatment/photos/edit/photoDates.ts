import { dateChoices } from '@/components/wheels/dateChoices';
import type { DatePart } from '@/components/wheels/dateChoices';
import { COMPLETED } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';

export type Bounds = { earliest: Date; latest: Date };

/** Where each wheel stands. A wheel keeps its place when its list changes. */
type Positions = Record<DatePart, number>;

export const parseDateSafe = (text: string | null | undefined) => {
  const date = text ? dayjs(text) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
};

/** A photo is of a day from the start of its treatment until today, or until its end. */
export const boundsOf = (treatment: Treatment | undefined, now: Date): Bounds => ({
  earliest: parseDateSafe(treatment?.start_date) ?? now,
  latest: (treatment?.treatment_status === COMPLETED && parseDateSafe(treatment.end_date)) || now,
});

export const clampDate = (date: Date, { earliest, latest }: Bounds) => {
  if (date < earliest) return earliest;
  return date > latest ? latest : date;
};

/** Where the treatment is not known, nothing speaks against the photo's own date. */
export const initialDate = (
  dateOfUpload: string | undefined,
  treatment: Treatment | undefined,
  now: Date,
) => {
  const bounds = boundsOf(treatment, now);
  const date = parseDateSafe(dateOfUpload) ?? bounds.earliest;
  return treatment ? clampDate(date, bounds) : date;
};

const orOnly = (choices: number[], only: number) => (choices.length > 0 ? choices : [only]);

const buildYears = (bounds: Bounds) =>
  orOnly(dateChoices(bounds.earliest, bounds).year, bounds.earliest.getFullYear());

/** Counted from 0. */
export const buildAllowedMonths = (year: number, bounds: Bounds) =>
  orOnly(dateChoices(new Date(year, 0, 1), bounds).month, bounds.earliest.getMonth());

export const buildAllowedDays = (year: number, month: number, bounds: Bounds) =>
  orOnly(dateChoices(new Date(year, month, 1), bounds).day, bounds.earliest.getDate());

export const positionsOf = (date: Date, bounds: Bounds): Positions => {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  return {
    year: Math.max(0, buildYears(bounds).indexOf(year)),
    month: Math.max(0, buildAllowedMonths(year, bounds).indexOf(month)),
    day: Math.max(0, buildAllowedDays(year, month, bounds).indexOf(date.getDate())),
  };
};

const wheel = (values: readonly number[], wanted: number) => {
  const position = Math.min(wanted, values.length - 1);
  return { values, position, value: values[position] ?? 0 };
};

/** What the wheels offer, their positions held within that, and the date that they stand at. */
export const wheelsAt = (wanted: Positions, bounds: Bounds) => {
  const year = wheel(buildYears(bounds), wanted.year);
  const month = wheel(buildAllowedMonths(year.value, bounds), wanted.month);
  const day = wheel(buildAllowedDays(year.value, month.value, bounds), wanted.day);
  return {
    values: { day: day.values, month: month.values, year: year.values },
    positions: { day: day.position, month: month.position, year: year.position },
    date: clampDate(new Date(year.value, month.value, day.value), bounds),
  };
};
