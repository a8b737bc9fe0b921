/*
 * Loads, uploads and submits the assessment's photos, for guests as well as for people with an
 * account. Each upload is filed under an address worked out from the store and the device, then
 * recorded in the store or on the device, announced to followers and logged. Submitting sends the
 * storage keys of the photos, not the pictures, and marks the assessment as completed once the
 * request has succeeded.
 */
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { ONBOARDINGFLOW_APP } from '@/core/constants/kinds';
import { imageTypes } from '@/core/records/Lead';
import type { AssessmentPhoto, Pose } from '@/core/records/Lead';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import { isBody } from '@/core/requests/answers';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import {
  addToStoredDetails,
  readStoredDetails,
  readStoredEmail,
} from '@/core/storage/assessmentDetails';
import { Storage } from '@/core/storage/Storage';
import { SAVE_OBT_USER, SAVE_OBT_USER_PHOTOS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import type { PickedPhoto } from '@/platform/camera/photos';

import { keepStage } from '../reachedStage';
import { pictureFields } from '../requests/pictureFields';
import { submitAssessmentPhotos, uploadAssessmentPhotoToS3 } from '../requests/assessmentRequests';
import { photosIn } from './cameraSteps';
import type { Photos } from './cameraSteps';
import { imageViews, instructions, numberOf } from './cameraTables';

/**
 * One key in the store is enough for the store to win outright. The two sources are not merged:
 * with only a front view there, photos on the device are not looked at.
 */
export const loadPhotos = async (): Promise<Photos> => {
  const { images } = store.getState().alignerAcquisition;
  return photosIn(
    imageTypes.some((pose) => images[pose].imageKey) ? images : await readStoredDetails(),
  );
};

/** Whose lead the photos belong to, and what it is filed under. */
const filingOf = async () => {
  const { auth, alignerAcquisition: lead } = store.getState();
  const { obt_user: assessed, user } = auth;
  // The device keeps a guest's address once it has a lead; the store also one whose request failed.
  const accepted = auth.token ? '' : await readStoredEmail();
  // The first address that is not empty wins: the guest's accepted one, then the assessed
  // person's, then the account's. The country code falls back in a similar way and is lowered
  // last, so 'AE' is sent as 'ae'.
  return {
    email: accepted || assessed.email || user.email || '',
    country_code: (assessed.countryCode || user.countryId || lead.countryCode).toLowerCase(),
    lead_source: lead.leadSource || ONBOARDINGFLOW_APP,
    opportunity_source: lead.opportunitySource || ONBOARDINGFLOW_APP,
  };
};

/** Only a phone's address ends in a file's name. */
const fileOf = ({ uri, fileName = 'image.jpeg' }: PickedPhoto): ImageDetails =>
  /^(file:|\/)/.test(uri) ? getImageDetails(uri) : { uri, name: fileName, type: 'image/jpeg' };

/**
 * The same texts go out twice, as form fields beside the image and as the JSON to encrypt. Both
 * are built from one object so that they cannot disagree.
 */
export const getImageUploadParams = async (photo: PickedPhoto, pose: Pose) => {
  const { email, lead_source, country_code } = await filingOf();
  const obt_drop_off = instructions[pose].dropOff;
  const texts = { email, imageType: pose, obt_drop_off, lead_source, country_code };
  return {
    imageFormData: [['image', fileOf(photo)] as const, ...Object.entries(texts)],
    dataToEncrypt: JSON.stringify(texts),
  };
};

/**
 * Without a token the record goes to the device, otherwise to the store. Keying it by pose lets a
 * retake take the place of the earlier photo's entry.
 */
const keepRecord = async (record: AssessmentPhoto) => {
  const image = { [record.pose]: record };
  if (!store.getState().auth.token) await addToStoredDetails(image);
  else store.dispatch({ type: SAVE_OBT_USER_PHOTOS, payload: { image, imageType: record.pose } });
};

type Arrival = (pose: Pose, photo: { src: string; imageKey: string }) => unknown;

/**
 * Lives at module level, so it outlasts any one camera. As a set it holds a function once however
 * often it is added, and a single removal drops it; followers should therefore call the function
 * they were handed when they go.
 */
const followers = new Set<Arrival>();

/** Tells of each photo that arrives: also of one whose camera was left, while another is open. */
export const followArrivals = (follow: Arrival) => {
  followers.add(follow);
  return () => void followers.delete(follow);
};

type Upload = { pose: Pose; obtId: string | undefined; isRejected: boolean };

/**
 * Resolves with the answer in each case, so the caller has to tell success from failure. Nothing
 * is recorded, announced or logged unless the answer holds a photo.
 */
export const uploadPhoto = async (photo: PickedPhoto, { pose, obtId, isRejected }: Upload) => {
  const { imageFormData, dataToEncrypt } = await getImageUploadParams(photo, pose);
  const answer = await uploadAssessmentPhotoToS3(imageFormData, dataToEncrypt, isRejected);
  if (!isBody(answer) || !answer.photo) return answer;

  const id = numberOf(pose);
  const uploaded = { src: answer.photo.signedUrl, imageKey: answer.photo.key };
  await keepRecord({ id, pose, imageView: translations[imageViews[pose]], ...uploaded });
  // Comes after the record is kept, so a follower that reads the photos again finds this one among
  // them.
  followers.forEach((follow) => follow(pose, uploaded));
  logEvent(events.obt_assessment_photo_uploaded.id, {
    OBT_form_id: obtId,
    photo_no: id,
    stage: `OBT Photo ${id}`,
    ...store.getState().analytics.attributes,
  });
  return answer;
};

/**
 * A pose without a photo gives an undefined key here; the set is not checked for completeness,
 * which is left to the caller.
 */
export const getPhotoSubmissionParams = async (photos: Photos) => {
  const { email, lead_source, opportunity_source, country_code } = await filingOf();
  return JSON.stringify({
    identifier: { email },
    lead: {
      lead_source,
      opportunity_source,
      country_code,
      ...pictureFields((pose) => photos[pose]?.imageKey),
      lead_stage: 'photos_submitted',
      obt_drop_off: 'Completed',
    },
  });
};

export const submitUserPhotos = async (photos: Photos, obtId: string | undefined) => {
  const answer = await submitAssessmentPhotos(await getPhotoSubmissionParams(photos));
  // A failed request leaves the stage, the stored flag and the assessed address as they were, so
  // submitting can be tried again.
  if (!isBody(answer)) return answer;

  const { auth, analytics } = store.getState();
  // filingOf ranks the assessed address above the account's, so one that differs would go on being
  // used for later photos. It is emptied only now because this submission had to be filed under
  // it.
  if (auth.obt_user.email !== auth.user.email)
    store.dispatch({ type: SAVE_OBT_USER, payload: { email: '' } });
  await Storage._storeDataItem('OBT_completed', 'true');
  // The same word went to the server as obt_drop_off. Kept on the device, it makes the greeting
  // screen lead home instead of back into the assessment.
  await keepStage('Completed');
  logEvent(events.obt_assessment_completed.id, { OBT_form_id: obtId, ...analytics.attributes });
  return answer;
};
