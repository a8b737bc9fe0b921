import type { Id } from '@/core/records/Id';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import * as types from '@/core/store/ActionTypes';

import { readChangedTreatment } from './treatmentRequests';

type ClinicReviewRequest = {
  /** The photos' storage keys, one for each pose. */
  images: readonly string[];
  comment: string;
  /** After the set of aligners, or after the LumStage aligners that follow it. */
  review_type: 'POST-SET' | 'POST-LUM';
};

/** Without an alert: what seems to have failed may have arrived. */
export const requestClinicReview = (treatmentId: Id, data: ClinicReviewRequest) =>
  apiCall({
    API_CALL: { method: 'POST', data },
    TYPES: phasesOf('CLINIC_REVIEW_SUBMISSION'),
    url: `/treatment/${encodeURIComponent(treatmentId)}/v2/review`,
    extraPayload: silent,
  });

export const skipClinicReview = (treatmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: {} },
      TYPES: {
        requestType: types.SKIP_CLINIC_REVIEW_PHOTO_INIT,
        successType: types.UPDATE_TREATMENT_DATA_SUCCESS,
        failureType: types.SKIP_CLINIC_REVIEW_PHOTO_FAIL,
      },
      url: `/treatment/${encodeURIComponent(treatmentId)}/review?skip=true`,
      extraPayload: { ...withAlert, dispatchError: false },
    },
    readChangedTreatment,
  );
