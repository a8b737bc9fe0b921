import type { Id } from '@/core/records/Id';
import { isRecord, listOf, textOr } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';

/** The switch photos that were sent for this aligner. */
export const fetchCurrentAlignerImages = (treatmentId: Id, aligner: number) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.FETCH_ALIGNER_PHOTO_INIT,
        successType: types.FETCH_ALIGNER_PHOTO_SUCCESS,
        failureType: types.FETCH_ALIGNER_PHOTO_FAIL,
      },
      url: `/chat/treatment/${encodeURIComponent(treatmentId)}/images/${aligner}?image_source=SWITCH`,
      extraPayload: withAlert,
    },
    (body) => listOf(body, isRecord).map(({ url }) => ({ url: textOr(url, undefined) })),
  );
