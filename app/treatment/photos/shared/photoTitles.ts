import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { alignerLabel } from '@/core/treatment/alignerLabels';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

export const UNNAMED_PHOTO = 'Treatment Photo';

/** 0 for the main treatment, more for its refinements, -1 for one that is not in the list. */
export const treatmentPosition = (allTreatment: readonly Treatment[], id: Id | undefined) =>
  allTreatment.findIndex((treatment) => sameId(treatment.id, id));

export const getRefinementOrdinal = (position: number) =>
  ['1st', '2nd', '3rd'][position - 1] ?? `${position}th`;

/** "Aligner #4" or "2nd Refinement #4"; nothing where treatment or aligner is unknown. */
export const alignerTitle = (position: number, aligner: number | undefined) => {
  if (position < 0 || aligner === undefined) return undefined;
  return position === 0
    ? alignerLabel(aligner)
    : `${getRefinementOrdinal(position)} ${translations.Refinement} #${aligner}`;
};

/** "5 Mar 2024" */
export const getFormattedDate = (date: Date | string | undefined) => formatDate(date, 'D MMM YYYY');
