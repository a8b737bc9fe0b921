import type { Treatment } from '@/core/records/Treatment';

import { evaluateTreatment } from './evaluateTreatment';
import {
  evaluate,
  last,
  lumstage,
  lumstagesReleased,
  march,
  noReviewPhotos,
  review,
  stream2,
  treatmentWith,
  upcoming,
  verdict,
} from './treatmentFixtures';
import type { When } from './treatmentFixtures';

const completed = { treatment_status: 'COMPLETED' };
const lumstagesNext = [last, review('LUMSTAGE_REQUIRED'), lumstagesReleased];

// prettier-ignore
test.each<[status: string | false, when: When, parts: Treatment[]]>([
  [false, 15, []],
  [false, 10, [upcoming('REFINEMENT', 'INITIATED')]],
  ['multiple_aftersales_initiated', 15, [upcoming('AFTER_SALES', 'INITIATED')]],
  ['multiple_aftersales_aligners_ordered', 10, [completed, upcoming('AFTER_SALES', 'ALIGNERS_ORDERED')]],
  ['multiple_aftersales_aligners_ordered', 16, [upcoming('AFTER_SALES', 'PENDING', 17)]],
  ['multiple_aftersales_pending', 17, [upcoming('AFTER_SALES', 'PENDING', 17)]],
  ['refinement_refinement_initiated', 15, [review('REVIEW_SUBMITTED'), upcoming('REFINEMENT', 'INITIATED')]],
  ['refinement_and_adoc_aligner_ordered', 15, [upcoming('ADDITIONAL_OC', 'ALIGNERS_ORDERED')]],
  ['refinement_and_adoc_aligner_ordered', 15, [upcoming('REFINEMENT', 'PENDING', 15)]],
  ['refinement_refinement_pending', 15, [last, upcoming('REFINEMENT', 'PENDING', 15)]],
  ['refinement_refinement_pending', 10, [completed, upcoming('REFINEMENT', 'PENDING', 10)]],
  ['refinement_additional_oc_initiated', 15, [upcoming('ADDITIONAL_OC', 'INITIATED')]],
  [false, 10, [completed, upcoming('ADDITIONAL_OC', 'INITIATED')]],
  [false, 16, [review('REVIEW_SUBMITTED'), upcoming('ADDITIONAL_OC', 'PENDING', 16)]],
  ['clinic_review_in_progress', 10, [review('REVIEW_SUBMITTED')]],
  ['clinic_review_in_progress_in_lumstage', 10, [lumstage(1), review('REVIEW_SUBMITTED')]],
  ['refinement_refinement_waiting_tpv_approval', 10, [upcoming('REFINEMENT', 'WAITING_TPV_APPROVAL')]],

  ['clinic_review_photo_upload', 10, [lumstage(1), review('APPROVED_FOR_RETAINERS')]],
  ['clinic_review_photo_upload', 10, [lumstage(1), review('REVIEW_SKIPPED')]],
  [false, 15, [lumstage(2), review('APPROVED_FOR_RETAINERS', true)]],
  [false, '14 20:00', [lumstage(1), review('LUMSTAGE_REQUIRED')]],
  ['lumstage_photo_upload', '14 20:01', [lumstage(1), review('LUMSTAGE_REQUIRED')]],
  ['lumstage_photo_upload', 15, [lumstage(1)]],
  ['lumstage_photo_upload_day_2', 16, [lumstage(2)]],
  [false, 16, [lumstage(1, true)]],

  [false, '14 20:00', [last]],
  ['clinic_review_photo_upload', '14 20:01', [last]],
  ['clinic_review_photo_upload', 18, [last, review('POST_SET_REVIEW_PENDING')]],
  ['clinic_review_in_progress', 15, [last, review('APPROVED_FOR_RETAINERS')]],
  ['clinic_review_in_progress', '14 21:00', [last, upcoming('REFINEMENT', 'INITIATED')]],
  ['clinic_review_in_progress', '14 21:00', lumstagesNext],
  [false, 15, lumstagesNext],
  ['clinic_review_in_progress', 15, [last, review('REFINEMENT_REQUIRED')]],
  [false, 15, [last, review('COMPLETED'), verdict('OTHERS')]],

  [false, 13, [stream2()]],
  ['lumsmart_review', 15, [verdict('OTHERS', { last_submission_status: 'PENDING' })]],
  ['lumsmart_review', '14 23:59', [verdict('MOVE_TO_NEXT_ALIGNER')]],
  ['lumsmart_continue_to_next_aligner', 15, [verdict('MOVE_TO_NEXT_ALIGNER')]],
  ['lumsmart_request_another_submission', 14, [verdict('REQUEST_RESUBMISSION')]],
  ['lumsmart_wear_current_aligners_for_more_days', 12, [verdict('CONTINUE_IN_CURRENT_ALIGNER')]],
  [false, 13, [verdict('CONTINUE_IN_CURRENT_ALIGNER')]],
  ['lumsmart_book_appointment', 14, [verdict('BOOK_APPOINTMENT')]],
  ['lumsmart_discuss_case_further', 14, [verdict('OTHERS')]],
])('%#: the status is %s on the %s.', (status, when, parts) => {
  expect(evaluate(when, parts).clearJourneyStatus).toBe(status);
});

const statusOf = (treatment: Treatment, more: Partial<Parameters<typeof evaluateTreatment>[0]>) =>
  evaluateTreatment({
    treatment,
    now: march(15),
    photoState: '',
    clinic_review_photos: noReviewPhotos,
    ...more,
  }).clearJourneyStatus;

test.each([
  ['main', 'clinic_review_resume_photo_upload'],
  ['earlier', 'clinic_review_photo_upload'],
])('with one review photo of the %s treatment, the row is %s', (id, status) => {
  const s3Key = `images/treatments/${id}/review_photos/LEFT_post-set.jpg`;
  const clinic_review_photos = { ...noReviewPhotos, photoLeft: { s3Key, signedUrl: '' } };
  expect(statusOf(treatmentWith(last), { clinic_review_photos })).toBe(status);
});

test('a status stays until a rule gives another or none', () => {
  const heldStatus = 'refinement_refinement_initiated';
  expect(statusOf(treatmentWith(), { heldStatus })).toBe(heldStatus);
  expect(statusOf(treatmentWith(stream2()), { heldStatus })).toBe(false);
});
