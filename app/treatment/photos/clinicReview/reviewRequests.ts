import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { REVIEW_SUBMITTED } from '@/core/constants/statuses';
import { Logger } from '@/core/logging/Logger';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { errorMessageOf, isErrorRecord } from '@/core/requests/errorRecord';
import { isBody } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import { currentSession } from '@/core/requests/session/session';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { requestClinicReview } from '@/core/treatment/clinicReviewRequests';
import { reviewPhotoKey, reviewTypeOf } from '@/core/treatment/keptPhotos';
import type { ReviewType } from '@/core/treatment/keptPhotos';
import { getAlignerNumberForTracking } from '@/core/treatment/rules/tracking';
import { showFailure } from '@/core/requests/showFailure';

/** Uploads one view's photo over any earlier one, and notes it in the store. Empty where that failed. */
export const uploadClinicReviewPhotoToS3 = async (
  treatmentId: Id,
  photo: string,
  { view, reviewType }: { view: string; reviewType: ReviewType },
) => {
  const key = reviewPhotoKey(treatmentId, view, reviewType);
  const uploaded = await uploadImage({ [key]: photo }, true, showFailure);
  if (uploaded.length === 0) store.dispatch({ type: types.UPLOAD_CLINIC_REVIEW_PHOTO_FAIL });
  else
    store.dispatch({
      type: types.UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS,
      res: { id: { uri: uploaded, photo_view: view }, message: 'Uploaded successfully' },
    });
  return uploaded;
};

export const reviewTracking = (treatment: Treatment | null) => ({
  topic: 'Offboarding Treatment',
  aligner_set_number: getAlignerNumberForTracking(treatment),
});

/** A try that seemed to fail may only have lost its reply: then the review has moved on to "submitted". */
const unlessSubmitted = async (before: Treatment, request: () => Promise<unknown>) => {
  const session = currentSession();
  const now = await getMyTreatment();
  if (!now || !isBody(now)) {
    if (session === currentSession()) showFailure();
    return undefined;
  }
  const isSubmitted = ({ off_boarding_info }: Treatment) =>
    off_boarding_info?.status === REVIEW_SUBMITTED;
  return isSubmitted(now) && !isSubmitted(before) ? now : request();
};

/** Sends the review. Its photos stay noted unless that succeeds. */
export const callRequestClinicReviewApi = async (
  treatment: Treatment & { id: Id },
  images: readonly string[],
  comment: string,
  isRetry: boolean,
) => {
  const request = () =>
    requestClinicReview(treatment.id, {
      images,
      comment,
      review_type: reviewTypeOf(treatment) === 'post-lum' ? 'POST-LUM' : 'POST-SET',
    });
  const answer = await (isRetry ? unlessSubmitted(treatment, request) : request());
  if (answer === undefined || isErrorRecord(answer)) {
    const reason = errorMessageOf(answer?.details);
    Logger.error(new Error(reason || 'No answer'), 'Clinic review submission error');
    return answer;
  }
  store.dispatch({ type: types.REMOVE_REVIEW_PHOTOS_LOCAL });
  logEvent(events.photo_submitted.id, { ...reviewTracking(treatment), offboard_survey: comment });
  logEvent(events.treatment_ended.id, { treatment_type: getTreatmentTypeForTracking(treatment) });
  return answer;
};
