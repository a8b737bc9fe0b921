import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import type { Id } from '@/core/records/Id';
import type { UploadedKey } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { requestClinicReview } from '@/core/treatment/clinicReviewRequests';
import { treatmentShows } from '@/core/treatment/keeper';
import {
  isReviewSubmitted,
  reviewNameOf,
  reviewPhotoKey,
  reviewTypeOf,
} from '@/core/treatment/keptPhotos';
import type { ReviewType } from '@/core/treatment/keptPhotos';
import { runSubmission } from '@/core/treatment/photoSubmissions';
import { getAlignerNumberForTracking } from '@/core/treatment/rules/tracking';
import { translations } from '@/localization/translations';
import { showToast } from '@/treatment/switching/toasts';

/** The photo that was confirmed last, by its storage key. */
const latest = new Map<string, string>();

/** Uploads one view's photo over any earlier one, and notes it in the store. Empty where that failed. */
export const uploadClinicReviewPhotoToS3 = async (
  treatmentId: Id,
  photo: string,
  { view, reviewType }: { view: string; reviewType: ReviewType },
): Promise<readonly UploadedKey[]> => {
  const key = reviewPhotoKey(treatmentId, view, reviewType);
  latest.set(key, photo);
  const uploaded = await uploadImage({ [key]: photo }, true, showFailure);
  // One that was held up may have arrived after the photo that was to take its place: that one goes out anew.
  const newer = latest.get(key);
  if (uploaded.length > 0 && newer !== undefined && newer !== photo)
    return uploadClinicReviewPhotoToS3(treatmentId, newer, { view, reviewType });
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

/** Gives whether the review is with the clinic. While an earlier try may still arrive, it is not sent again. */
const sendReview = async (
  treatment: Treatment & { id: Id },
  images: readonly string[],
  comment: string,
) => {
  const name = reviewNameOf(treatment);
  const tried = store.getState().auth.triedReview;
  const isFurther = tried?.name === name ? tried.isFurther : isReviewSubmitted(treatment);
  store.dispatch({ type: types.TRY_CLINIC_REVIEW, payload: { name, isFurther, comment } });
  const review = {
    images,
    comment,
    review_type: reviewTypeOf(treatment) === 'post-lum' ? 'POST-LUM' : 'POST-SET',
  } as const;
  const end = await sendOnce({
    name,
    what: review.review_type,
    // The treatment has been "submitted" since the first one: no record tells of a further one.
    isMade: async () => !isFurther && treatmentShows(isReviewSubmitted),
    send: () => requestClinicReview(treatment.id, review),
  });
  tellEnd(end);
  if (end.was === 'made') return true;
  const reason = end.was === 'failed' && errorMessageOf(end.error?.details);
  Logger.error(new Error(reason || 'No answer'), 'Clinic review submission error');
  return false;
};

/** Sends the review. Its photos stay noted unless that succeeds. */
export const submitReview = (
  treatment: Treatment & { id: Id },
  images: readonly string[],
  comment: string,
) => {
  const send = async () => {
    if (!(await sendReview(treatment, images, comment))) return false;
    logEvent(events.photo_submitted.id, { ...reviewTracking(treatment), offboard_survey: comment });
    logEvent(events.treatment_ended.id, { treatment_type: getTreatmentTypeForTracking(treatment) });
    return true;
  };
  return runSubmission(reviewNameOf(treatment), {
    send,
    clear: () => store.dispatch({ type: types.REMOVE_REVIEW_PHOTOS_LOCAL }),
    // The dashboard would load it; what is stored still asks for the review.
    followElsewhere: () => {
      showToast('success', translations.nice_photos_submitted);
      return getMyTreatment();
    },
  });
};
