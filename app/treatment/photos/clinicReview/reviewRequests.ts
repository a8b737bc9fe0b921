import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import type { Id } from '@/core/records/Id';
import type { UploadedKey } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { errorMessageOf, isErrorRecord } from '@/core/requests/errorRecord';
import { isBody } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import { currentSession } from '@/core/requests/session/session';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { requestClinicReview } from '@/core/treatment/clinicReviewRequests';
import {
  hasReviewArrived,
  isReviewSubmitted,
  reviewNameOf,
  reviewPhotoKey,
  reviewTypeOf,
} from '@/core/treatment/keptPhotos';
import type { ReviewType } from '@/core/treatment/keptPhotos';
import { submitOnce } from '@/core/treatment/photoSubmissions';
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

/**
 * Gives whether the review is with the clinic. An earlier try, perhaps on an earlier visit, may only have
 * lost its reply: then the treatment has moved on to "submitted".
 */
const sendReview = async (
  treatment: Treatment & { id: Id },
  images: readonly string[],
  comment: string,
) => {
  const session = currentSession();
  const name = reviewNameOf(treatment);
  const tried = store.getState().auth.triedReview;
  const isFurther = tried?.name === name ? tried.isFurther : isReviewSubmitted(treatment);
  if (tried?.name !== name)
    store.dispatch({ type: types.TRY_CLINIC_REVIEW, payload: { name, isFurther } });
  else {
    const now = await getMyTreatment();
    if (session !== currentSession()) return false;
    if (!now || !isBody(now)) {
      showFailure();
      return false;
    }
    if (hasReviewArrived(tried, now)) return true;
  }
  const review = {
    images,
    comment,
    review_type: reviewTypeOf(treatment) === 'post-lum' ? 'POST-LUM' : 'POST-SET',
  } as const;
  // No record tells whether a further one has arrived: while it still may, it is not sent again.
  const sendFurther = () =>
    sendOnce({
      name,
      what: review.review_type,
      isMade: async () => false,
      send: () => requestClinicReview(treatment.id, review, silent),
    });
  const answer = isFurther
    ? tellEnd(await sendFurther())
    : await requestClinicReview(treatment.id, review);
  if (answer !== undefined && !isErrorRecord(answer)) return true;
  const reason = errorMessageOf(answer?.details);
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
  return submitOnce(reviewNameOf(treatment), {
    send,
    clear: () => store.dispatch({ type: types.REMOVE_REVIEW_PHOTOS_LOCAL }),
    // The dashboard would load it; what is stored still asks for the review.
    followElsewhere: () => {
      showToast('success', translations.nice_photos_submitted);
      return getMyTreatment();
    },
  });
};
