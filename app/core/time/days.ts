import { hyphenDateFormat, zuluFormat } from '@/core/constants/dateFormats';
import dayjs, { englishDate } from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

type Instant = Dayjs | Date | string | number;

/** The phone's own day as "YYYY-MM-DD": such texts sort as the days do. */
export const dayOf = (instant: Instant) => englishDate(instant, hyphenDateFormat);

/** As the server reads an instant: "2024-03-05T14:07:09Z". */
export const utcText = (instant: Instant) => `${englishDate(dayjs(instant).utc(), zuluFormat)}Z`;

export const today = () => dayOf(dayjs());

/** By the calendar: from late in the evening to the next morning is one day. */
export const daysBetween = (from: Instant, to: Instant) =>
  dayjs(to).startOf('day').diff(dayjs(from).startOf('day'), 'day');
