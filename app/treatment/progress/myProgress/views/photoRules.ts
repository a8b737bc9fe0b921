import { dateFormat } from '@/core/constants/dateFormats';
import type { Id } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { labelOfName } from '@/core/treatment/alignerLabels';
import { formatDate } from '@/localization/dates';

/** Asks for the first photo, and for the last unless the treatment names it itself. */
export const comparisonQuery = (
  { clubbed_ids, final_image }: Treatment,
  journeyIds = clubbed_ids,
) => {
  const first = journeyIds?.[0];
  if (first === undefined) return undefined;
  const [ids, type] = final_image
    ? [first, 'reference']
    : [`${first},${clubbed_ids?.at(-1) ?? first}`, 'reference,final'];
  return `treatmentIds=${encodeURIComponent(ids)}&type=${encodeURIComponent(type)}`;
};

/** By this the referral page knows who sent the link. */
export const referrerOf = ({ crmCode, email }: User) => crmCode || email?.replace('@', '*');

export const captionOf = ({ name, date_of_upload }: MediaItem) =>
  [name && labelOfName(name), formatDate(date_of_upload, dateFormat)].filter(Boolean).join(' | ');

/** The photo of the aligner that was asked for, or else the one looked at last. */
export const openingPhoto = (photos: readonly MediaItem[], alignerNumber: number, active: number) =>
  Math.max(
    0,
    alignerNumber
      ? photos.findIndex(({ aligner }) => aligner === alignerNumber)
      : Math.min(active, photos.length - 1),
  );

export const journalQuery = (ids: readonly Id[]) =>
  `treatmentIds=${ids.map(encodeURIComponent).join(',')}`;
