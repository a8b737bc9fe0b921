import { ordinalDateformat } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';

const namesItsZone = /(Z|[+-]\d\d:?\d\d)$/;

/** The contest runs by Singapore's days, wherever somebody reads of it. Empty where it has no such date. */
export const campaignDate = (date = '') =>
  formatDate(
    namesItsZone.test(date) ? dayjs(date).utc().add(8, 'hour') : date || null,
    ordinalDateformat,
  );
