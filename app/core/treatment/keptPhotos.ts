import { REVIEW_SUBMITTED } from '@/core/constants/statuses';
import { sameId } from '@/core/records/Id';
import type { PhotoSubject, UploadedKey } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import type { ClinicReviewPhotos, SwitchPhotos, TriedReview } from '@/core/store/storedRecords';

// A series that was broken off stays in the store, also past the switch or review that it was for.
// These give the photos that still count, in the order of the poses; null for a pose without one.

/** Whose photo it is that is taken now. */
export const subjectOf = (treatment?: Treatment | null): PhotoSubject => ({
  treatmentId: treatment?.id,
  aligner: treatment?.current_aligner,
});

/** By these photos a dentist decides the next switch, so one of an earlier aligner no longer counts. */
export const isOfAlignerWorn = (
  { treatmentId, aligner }: PhotoSubject,
  treatment?: Treatment | null,
) => sameId(treatmentId, treatment?.id) && aligner === treatment?.current_aligner;

export const keptSwitchPhotos = (stored: SwitchPhotos, treatment?: Treatment | null) =>
  [stored.photo1, stored.photo2, stored.photo3].map((photo) =>
    photo && isOfAlignerWorn(photo, treatment) ? photo : null,
  );

export type ReviewType = 'post-set' | 'post-lum';

/** After the set of aligners, or after the LumStage aligners that follow it. */
export const reviewTypeOf = (treatment?: Treatment | null): ReviewType =>
  (treatment?.aligner_in_effect ?? 0) > (treatment?.clubbed_set_aligner_count ?? Infinity)
    ? 'post-lum'
    : 'post-set';

export const reviewNameOf = (treatment?: Treatment | null) =>
  `review ${treatment?.id} ${reviewTypeOf(treatment)}`;

export const isReviewSubmitted = (treatment?: Treatment | null) =>
  treatment?.off_boarding_info?.status === REVIEW_SUBMITTED;

/** Of a try whose answer was lost, the treatment may tell that it reached the clinic. */
export const hasReviewArrived = (tried: TriedReview | undefined, treatment?: Treatment | null) =>
  tried?.name === reviewNameOf(treatment) && !tried.isFurther && isReviewSubmitted(treatment);

/** It holds no time: a new photo of the view takes the place of the old one. */
export const reviewPhotoKey = (treatmentId: Treatment['id'], view: string, type: ReviewType) =>
  `images/treatments/${treatmentId}/review_photos/${view}_${type}.jpg`;

export const keptReviewPhotos = (stored: ClinicReviewPhotos, treatment?: Treatment | null) => {
  const ofThisReview = (view: string, photo: UploadedKey | null) =>
    photo?.s3Key === reviewPhotoKey(treatment?.id, view, reviewTypeOf(treatment)) ? photo : null;
  return [
    ofThisReview('FRONT', stored.photoFront),
    ofThisReview('LOWER', stored.photoLower),
    ofThisReview('UPPER', stored.photoUpper),
    ofThisReview('RIGHT', stored.photoRight),
    ofThisReview('LEFT', stored.photoLeft),
  ];
};
