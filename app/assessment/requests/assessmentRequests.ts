import { ONBOARDINGFLOW_APP } from '@/core/constants/kinds';
import { imageTypes } from '@/core/records/Lead';
import { fieldOf, readJson, textOr } from '@/core/records/readRecord';
import type { UnknownRecord } from '@/core/records/readRecord';
import { isBody } from '@/core/requests/answers';
import { apiCall } from '@/core/requests/apiCall';
import type { ApiRequest } from '@/core/requests/apiCall';
import type { FormField } from '@/core/requests/createForm';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { OBTLanguageList } from '@/localization/languageLists';

import { getHeaderForOBTAssessment } from './signature';

/** Where a photo lies in storage, and an address that shows it. */
type UploadedPhoto = { signedUrl: string; key: string };

const signedOver = (text: string) => ({
  headers: getHeaderForOBTAssessment(text),
  isOutsideSession: true,
  needExtention: false,
  extraPayload: withAlert,
});

export const getOBTParameters = (countryCode: string) => ({
  country_code: countryCode.toLowerCase(),
  language_code: OBTLanguageList[countryCode],
  lead_source: store.getState().alignerAcquisition.leadSource || ONBOARDINGFLOW_APP,
  crm_id: null,
});

/** The body stays a text: the signature covers its very bytes. */
export const getOBTApiArgs = (body: string, method: 'POST' | 'PUT' = 'PUT'): ApiRequest => ({
  API_CALL: { method, data: body },
  url: '/integrations/salesforce/userdetails',
  ...signedOver(body),
});

const readLeadReply = (body: unknown) => ({ data: fieldOf(body, 'data') });

export const registerOBTAssessment = (contact: UnknownRecord, countryCode: string) => {
  const lead = {
    ...contact,
    ...getOBTParameters(countryCode),
    agree_to_continue: 'true',
    whatsapp_consent: true,
    lead_stage: 'hello_page',
    obt_drop_off: 'Zazir questions page',
  };
  return apiCall(getOBTApiArgs(JSON.stringify(lead), 'POST'), readLeadReply);
};

export const updateOBTAssessment = (answers: UnknownRecord, email: string, countryCode: string) => {
  const lead = {
    ...answers,
    ...getOBTParameters(countryCode),
    lead_stage: 'smile_assessment',
    obt_drop_off: 'Photo Upload 1',
  };
  return apiCall(getOBTApiArgs(JSON.stringify({ identifier: { email }, lead })), readLeadReply);
};

const readUpload = (body: unknown): { data: unknown; photo?: UploadedPhoto } => {
  const data = fieldOf(body, 'data');
  const stored = fieldOf(fieldOf(data, 's3Urls'), 'image-0');
  const signedUrl = textOr(fieldOf(stored, 'signedUrl'), '');
  const key = textOr(fieldOf(stored, 'key'), '');
  return signedUrl && key ? { data, photo: { signedUrl, key } } : { data };
};

/** `signedText` holds the form's texts as JSON; the photo itself is not signed. */
export const uploadAssessmentPhotoToS3 = async (
  form: readonly FormField[],
  signedText: string,
  isRetake = false,
) => {
  const answer = await apiCall(
    {
      API_CALL: { method: 'POST', data: form },
      isMultipart: true,
      TYPES: phasesOf('OBT_PHOTO_UPLOAD'),
      url: '/integrations/s3/userdetails/image',
      ...signedOver(signedText),
    },
    readUpload,
  );
  const signedType = fieldOf(readJson(signedText, null), 'imageType');
  const imageType = imageTypes.find((pose) => pose === signedType);
  if (isRetake && imageType && isBody(answer) && answer.photo)
    store.dispatch({
      type: types.LEADS_IMAGE_RETAKE_SUCCESS,
      imageType,
      url: answer.photo.signedUrl,
      imageKey: answer.photo.key,
    });
  return answer;
};

export const submitAssessmentPhotos = (body: string) => apiCall(getOBTApiArgs(body), readLeadReply);

/** Sends retaken photos for another review. They stay pending until the service has accepted them. */
export const submitPhotos = async (body: string) => {
  const answer = await apiCall(
    {
      ...getOBTApiArgs(body),
      TYPES: phasesOf('OBT_PHOTOS_SUBMIT'),
    },
    readLeadReply,
  );
  if (isBody(answer)) store.dispatch({ type: types.LEADS_IMAGE_RETAKE_SUBMIT_SUCCESS });
  void fetchLeadDetails();
  return answer;
};
