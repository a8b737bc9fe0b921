import dayjs from '@/localization/dayjs';

/** A date that the server left empty is shown as none: the date library would read it as today. */
export const shownDate = (date: unknown, format: string) =>
  typeof date === 'string' && dayjs(date).isValid() ? dayjs(date).format(format) : '';
