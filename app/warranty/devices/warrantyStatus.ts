import { hyphenDateFormat, slashDateFormat } from '@/core/constants/dateFormats';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { applyDateFormat } from '@/localization/dates';
import { formatString, translations } from '@/localization/translations';

type Cover = Pick<WarrantyDevice, 'warrantyExpirationDate'>;

/** The day as the server wrote it, whatever the phone's zone. */
export const writtenDay = (dateTime?: string | null) =>
  applyDateFormat(dateTime, slashDateFormat, hyphenDateFormat);

/** An expiry that is missing or unreadable counts as past. */
export const isCovered = ({ warrantyExpirationDate }: Cover, now = Date.now()) =>
  Date.parse(warrantyExpirationDate ?? '') >= now;

export const statusLine = (device: Cover, now = Date.now()) =>
  isCovered(device, now)
    ? formatString(translations.warranty_warranty_till, writtenDay(device.warrantyExpirationDate))
    : translations.warranty_warranty_expired;
