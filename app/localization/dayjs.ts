import dayjs from 'dayjs';
import type { ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

// Ordinals ("Do"), reading with a pattern, ISO weekday numbers, "LL" and UTC.
[advancedFormat, customParseFormat, isoWeek, localizedFormat, utc].forEach((plugin) =>
  dayjs.extend(plugin),
);

export type { Dayjs } from 'dayjs';

/** For all but people: English, whatever the app speaks. What people read is `formatDate`. */
export const englishDate = (date: ConfigType, pattern: string) =>
  dayjs(date).locale('en').format(pattern);

/** Locales other than English are loaded with their language. */
export default dayjs;
