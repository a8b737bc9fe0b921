import type { PhotoUploadSpecification, Treatment } from '@/core/records/Treatment';
import type { ClinicReviewPhotos } from '@/core/store/storedRecords';
import dayjs from '@/localization/dayjs';

import { evaluateTreatment } from './evaluateTreatment';
import type { PhotoState } from './switchProgress';

/** A moment of March 2025 on the phone's clock. */
export const march = (day: number, time = '10:00') =>
  dayjs(`2025-03-${String(day).padStart(2, '0')}T${time}`);

/** Aligner 8 of 20, put in on the 1st and to be switched on the 15th; the parts lie over that in turn. */
export const treatmentWith = (...parts: readonly Treatment[]): Treatment =>
  parts.reduce((treatment, part) => ({ ...treatment, ...part }), {
    id: 'main',
    treatment_status: 'INPROGRESS',
    opportunity_type: 'AFTER_SALES',
    current_aligner: 8,
    aligner_in_effect: 8,
    no_of_aligner: 20,
    clubbed_set_aligner_count: 20,
    clubbed_lum_aligner_count: 2,
    last_aligner_date: march(1, '21:30').toISOString(),
    next_aligner_date: march(15, '21:30').toISOString(),
  });

export const last: Treatment = { aligner_in_effect: 20, current_aligner: 20 };
export const lumstagesReleased: Treatment = { is_enable_lumstages: true };

export const review = (status: string, is_photo_submitted_offline = false): Treatment => ({
  off_boarding_info: { status, is_photo_submitted_offline },
});

export const lumstage = (number: number, isAllowed = false): Treatment => ({
  ...lumstagesReleased,
  aligner_in_effect: 20 + number,
  photo_upload_specifications: [{ lum_stage_aligner_switch_allowed: isAllowed }],
});

export const stream1: Treatment = {
  photo_upload_specifications: [{ number_of_photos_required: 3, instruction_type: 'NORMAL' }],
};

export const stream2 = (more?: PhotoUploadSpecification): Treatment => ({
  photo_upload_specifications: [
    {
      number_of_photos_required: 3,
      instruction_type: 'LUM_SMART_FLOW',
      next_upload_date: '2025-03-13',
      ...more,
    },
  ],
});

export const verdict = (last_instruction: string, more?: PhotoUploadSpecification) =>
  stream2({ last_submission_status: 'COMPLETED', last_instruction, ...more });

export const upcoming = (
  kind: 'REFINEMENT' | 'ADDITIONAL_OC' | 'AFTER_SALES',
  treatment_status: string,
  startDay?: number,
): Treatment => ({
  upcoming_treatment: {
    opportunity_type: kind === 'AFTER_SALES' ? kind : 'REFINEMENT',
    refinement_type: kind === 'AFTER_SALES' ? undefined : kind,
    app_on_boarding_status: 'PENDING',
    treatment_status,
    // Late in the day, so that a comparison of moments would show.
    start_date: startDay ? march(startDay, '23:00').toISOString() : undefined,
  },
});

export const noReviewPhotos: ClinicReviewPhotos = {
  photoFront: null,
  photoLower: null,
  photoUpper: null,
  photoRight: null,
  photoLeft: null,
};

/** "14 20:01", or a day alone for its morning. */
export type When = number | `${number} ${string}`;

export const evaluate = (when: When, parts: readonly Treatment[], photoState: PhotoState = '') => {
  const [day, time] = String(when).split(' ');
  return evaluateTreatment({
    treatment: treatmentWith(...parts),
    now: march(Number(day), time),
    photoState,
    clinic_review_photos: noReviewPhotos,
  });
};
