import { englishDate } from '@/localization/dayjs';

/** The phone's distance from UTC as the server reads it: "UTC+08:00". */
export const getHourForUtc = (): string => `UTC${englishDate(new Date(), 'Z')}`;
