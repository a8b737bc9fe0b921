import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { hyphenDateFormat } from '../constants/dateFormats';

type Instant = Dayjs | Date | string | number;

/** The phone's own day as "YYYY-MM-DD": such texts sort as the days do. */
export const dayOf = (instant: Instant) => dayjs(instant).format(hyphenDateFormat);

export const today = () => dayOf(dayjs());

/** By the calendar: from late in the evening to the next morning is one day. */
export const daysBetween = (from: Instant, to: Instant) =>
  dayjs(to).startOf('day').diff(dayjs(from).startOf('day'), 'day');
