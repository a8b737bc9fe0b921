import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';

export const serviceRating = (query: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: {
      requestType: types.SET_RATING_INIT,
      successType: types.SET_RATING_SUCCESS,
      failureType: types.SET_RATING_FAIL,
    },
    url: `/treatment/ratings?${query}`,
    extraPayload: withAlert,
  });
