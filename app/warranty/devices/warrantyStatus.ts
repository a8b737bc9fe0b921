import { hyphenDateFormat, slashDateFormat } from '@/core/constants/dateFormats';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { applyDateFormat } from '@/localization/dates';
import { formatString, translations } from '@/localization/translations';

type Cover = Pick<WarrantyDevice, 'warrantyExpirationDate'>;

/** The day as the server wrote it, whatever the phone's zone. */
export const writtenDay = (dateTime?: string | null) =>
  applyDateFormat(dateTime, slashDateFormat, hyphenDateFormat);

/** Nothing for a device whose expiry is missing or unreadable: it may have its whole cover before it. */
export const isCovered = ({ warrantyExpirationDate }: Cover, now = Date.now()) => {
  const end = Date.parse(warrantyExpirationDate ?? '');
  return Number.isNaN(end) ? undefined : end >= now;
};

export const statusLine = (device: Cover, now = Date.now()) => {
  const isActive = isCovered(device, now);
  if (isActive === undefined) return '';
  return isActive
    ? formatString(translations.warranty_warranty_till, writtenDay(device.warrantyExpirationDate))
    : translations.warranty_warranty_expired;
};
