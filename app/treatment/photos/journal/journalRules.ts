import type { Id } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';

import {
  alignerTitle,
  getFormattedDate,
  treatmentPosition,
  UNNAMED_PHOTO,
} from '../shared/photoTitles';

type Treatments = readonly Treatment[];

export const addressOf = (photo: MediaItem) => photo.url || photo.uri;

export const treatmentIdsOf = (
  allTreatment: Treatments,
  current: Treatment | null,
): readonly Id[] =>
  (allTreatment.length > 0 ? allTreatment : [current]).flatMap((treatment) => treatment?.id || []);

/** By treatment, then by aligner, then by date. */
export const inJournalOrder = (photos: readonly MediaItem[], treatmentIds: readonly Id[]) => {
  const ids = treatmentIds.map(String);
  const treatmentOf = ({ treatment_id }: MediaItem) => {
    const position = ids.indexOf(String(treatment_id));
    return position < 0 ? ids.length : position;
  };
  const alignerOf = ({ aligner, aligner_in_effect }: MediaItem) =>
    aligner ?? aligner_in_effect ?? 0;
  const timeOf = ({ date_of_upload = '' }: MediaItem) => Date.parse(date_of_upload) || 0;
  return [...photos].sort(
    (one, other) =>
      treatmentOf(one) - treatmentOf(other) ||
      alignerOf(one) - alignerOf(other) ||
      timeOf(one) - timeOf(other),
  );
};

/** "2nd Refinement #4 | 3 May 2024" */
export const generateTreatmentLabel = (photo: MediaItem, allTreatment: Treatments) => {
  const title =
    alignerTitle(treatmentPosition(allTreatment, photo.treatment_id), photo.aligner) ??
    UNNAMED_PHOTO;
  return [title, getFormattedDate(photo.date_of_upload)].filter(Boolean).join(' | ');
};

type TreatmentType = 'Aligner' | 'Refinement';

/** All refinements count as one type; a treatment that is not in the list has none. */
const typeOf = (photo: MediaItem, allTreatment: Treatments): TreatmentType | undefined => {
  const position = treatmentPosition(allTreatment, photo.treatment_id);
  if (position < 0) return undefined;
  return position === 0 ? 'Aligner' : 'Refinement';
};

/** "A#4" or "R#4" */
export const generateShortTreatmentTag = (photo: MediaItem, allTreatment: Treatments) => {
  const type = typeOf(photo, allTreatment);
  return type && photo.aligner !== undefined ? `${type.charAt(0)}#${photo.aligner}` : '';
};

export type Choices = readonly { type: TreatmentType; aligners: readonly string[] }[];

/** The types that have photos, each with its aligners that have, the lowest first. */
export const alignersByType = (photos: readonly MediaItem[], allTreatment: Treatments): Choices =>
  (['Aligner', 'Refinement'] as const)
    .map((type) => {
      const numbers = photos.flatMap((photo) =>
        typeOf(photo, allTreatment) === type ? (photo.aligner ?? []) : [],
      );
      return {
        type,
        aligners: [...new Set(numbers.map(String))].sort(
          (one, other) => Number(one) - Number(other),
        ),
      };
    })
    .filter(({ aligners }) => aligners.length > 0);

/** Where the two wheels stand for this photo. */
export const wheelPositionsOf = (photo: MediaItem, choices: Choices, allTreatment: Treatments) => {
  const own = typeOf(photo, allTreatment) ?? 'Refinement';
  const type = choices.findIndex((choice) => choice.type === own);
  const aligner = choices[type]?.aligners.indexOf(String(photo.aligner)) ?? 0;
  return { type: Math.max(type, 0), aligner: Math.max(aligner, 0) };
};

export const findMatchingPhoto = (
  photos: readonly MediaItem[],
  allTreatment: Treatments,
  type: TreatmentType,
  aligner: string | undefined,
) =>
  photos.find((photo) => typeOf(photo, allTreatment) === type && String(photo.aligner) === aligner);
