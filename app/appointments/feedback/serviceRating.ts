import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

export const serviceRating = (query: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: phasesOf('SET_RATING'),
    url: `/treatment/ratings?${query}`,
    extraPayload: withAlert,
  });
