import dayjs from '@/core/time/dayjs';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The phone's distance from UTC as the server reads it: "UTC+08:00". */
export const getHourForUtc = (): string => {
  const offset = dayjs().utcOffset();
  const minutes = Math.abs(offset);
  const sign = offset < 0 ? '-' : '+';
  return `UTC${sign}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
};
