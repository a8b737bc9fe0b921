import { ONBOARDINGFLOW_APP } from '@/core/constants/kinds';
import { getAlignerDetails, getImages } from '@/core/records/alignerDetails';
import type { AlignerDetails } from '@/core/records/alignerDetails';
import { readLeadRecord } from '@/core/records/Lead';
import type { ConsentFormData } from '@/core/records/Lead';
import { fieldOf, textOr } from '@/core/records/readRecord';

import {
  CLEAR_OBT_PHOTOS,
  CLINIC_VISIT_UPDATE_FAIL,
  CLINIC_VISIT_UPDATE_INIT,
  CONSENT_FORM_SUBMISSION_FAIL,
  CONSENT_FORM_SUBMISSION_INIT,
  CS_OWNER_FETCH_SUCCESS,
  LEADS_FETCH_FAIL,
  LEADS_FETCH_INIT,
  LEADS_FETCH_SUCCESS,
  LEADS_IMAGE_RETAKE_SUBMIT_SUCCESS,
  LEADS_IMAGE_RETAKE_SUCCESS,
  LOGOUT_SUCCESS,
  OBT_SOURCE_UPDATE,
  OBT_STAGE_UPDATE,
  RESCHEDULE_APPOINTMENT_FAIL,
  RESCHEDULE_APPOINTMENT_INIT,
  SAVE_OBT_USER_PHOTOS,
  SET_PENDING_OBT_IMAGES,
  SIGN_OUT_SUCCESS,
  STORE_RESET,
} from '../ActionTypes';
import type { PendingPhotos, StoreAction } from '../actions';

export interface AlignerAcquisitionState extends AlignerDetails {
  readonly isLoading: boolean;
  /** Photos retaken for a review, and not yet submitted. */
  readonly pendingOBTImages: PendingPhotos;
  /** Who looks after the lead, as the call-booking service knows them. */
  readonly csOwnerName: string | null;
  /** What a new lead and its opportunity are filed under. */
  readonly leadSource: string;
  readonly opportunitySource: string;
}

// Made anew each time: the photos' labels are in the language of the moment.
const initialState = (): AlignerAcquisitionState => ({
  isLoading: false,
  pendingOBTImages: {},
  ...getAlignerDetails(),
  csOwnerName: null,
  leadSource: ONBOARDINGFLOW_APP,
  opportunitySource: ONBOARDINGFLOW_APP,
});

/** A form that comes back in part leaves what the earlier one had. */
const mergeConsentForms = (
  previous: ConsentFormData | null,
  next: ConsentFormData | null,
): ConsentFormData | null => {
  if (!previous || !next) return next;
  const merged = { ...previous, ...next };
  return {
    ...merged,
    patient: merged.patient && { ...previous.patient, ...merged.patient },
    parent: merged.parent && { ...previous.parent, ...merged.parent },
  };
};

const mergeLead = (
  state: AlignerAcquisitionState,
  lead: AlignerDetails,
): AlignerAcquisitionState => ({
  ...state,
  ...lead,
  isLoading: false,
  images: {
    front_view: { ...state.images.front_view, ...lead.images.front_view },
    lower_view: { ...state.images.lower_view, ...lead.images.lower_view },
    upper_view: { ...state.images.upper_view, ...lead.images.upper_view },
    side_view: { ...state.images.side_view, ...lead.images.side_view },
  },
  consentFormData: mergeConsentForms(state.consentFormData, lead.consentFormData),
});

export const alignerAcquisitionReducer = (
  state: AlignerAcquisitionState = initialState(),
  action: StoreAction,
): AlignerAcquisitionState => {
  switch (action.type) {
    case LEADS_FETCH_INIT:
    case RESCHEDULE_APPOINTMENT_INIT:
    case CLINIC_VISIT_UPDATE_INIT:
    case CONSENT_FORM_SUBMISSION_INIT:
      return { ...state, isLoading: true };
    case LEADS_FETCH_SUCCESS: {
      const lead = fieldOf(action.res, 'data');
      return mergeLead(state, getAlignerDetails(readLeadRecord(lead)));
    }
    // No stale lead, but the photos that were not sent yet are nowhere else.
    case LEADS_FETCH_FAIL:
    case RESCHEDULE_APPOINTMENT_FAIL:
    case CONSENT_FORM_SUBMISSION_FAIL:
    case CLINIC_VISIT_UPDATE_FAIL:
      return { ...initialState(), pendingOBTImages: state.pendingOBTImages };

    case CLEAR_OBT_PHOTOS:
      return { ...state, images: getImages() };
    case SAVE_OBT_USER_PHOTOS: {
      if (!action.payload) return state;
      const { imageType, image } = action.payload;
      const photo = { ...state.images[imageType], ...image[imageType] };
      return { ...state, images: { ...state.images, [imageType]: photo } };
    }
    case LEADS_IMAGE_RETAKE_SUCCESS: {
      const { imageType, url, imageKey } = action;
      if (!imageType || !url || !imageKey) return state;
      return {
        ...state,
        pendingOBTImages: { ...state.pendingOBTImages, [imageType]: { url, key: imageKey } },
      };
    }
    case SET_PENDING_OBT_IMAGES:
      return { ...state, pendingOBTImages: action.images ?? {} };
    case LEADS_IMAGE_RETAKE_SUBMIT_SUCCESS:
      return { ...state, pendingOBTImages: {} };

    case CS_OWNER_FETCH_SUCCESS:
      return {
        ...state,
        csOwnerName: textOr(fieldOf(fieldOf(action.res, 'designee'), 'username'), null),
      };
    case OBT_SOURCE_UPDATE:
      return { ...state, ...action.data };
    case OBT_STAGE_UPDATE:
      return { ...state, OBTDropOff: action.stage ?? state.OBTDropOff };

    // The lead is one person's; where the next one came from is not.
    case SIGN_OUT_SUCCESS:
    case LOGOUT_SUCCESS: {
      const { leadSource, opportunitySource } = state;
      return { ...initialState(), leadSource, opportunitySource };
    }
    case STORE_RESET:
      return initialState();
    default:
      return state;
  }
};
