import { readList } from '@/core/records/recordReader';
import type { Id } from '@/core/records/Id';
import { readMediaItem } from '@/core/records/PhotoRecords';
import { amountOr, fieldOf, isRecord } from '@/core/records/readRecord';
import { readTreatment } from '@/core/records/Treatment';
import { apiCall } from '@/core/requests/apiCall';
import type { ApiRequest } from '@/core/requests/apiCall';
import type { FormField } from '@/core/requests/createForm';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

const askForMedia = (query: string, how: Pick<ApiRequest, 'extraPayload' | 'ifNone'>) =>
  apiCall(
    {
      ...how,
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_MEDIA'),
      url: `/treatment/v2/images?${query}`,
      isLaidOver: true,
    },
    (body) => readList(body, readMediaItem),
  );

/** `query` names the treatments ("treatmentIds=1,2") and can ask for some photos ("&type=final"). */
export const fetchMedia = (query: string) =>
  askForMedia(query, { ifNone: [], extraPayload: withAlert });

/** To see what became of a photo: here it counts whether there is a list. */
export const lookForMedia = (query: string) => askForMedia(query, { extraPayload: silent });

/** The main treatment first, then its refinements: the last one is the current treatment. */
export const fetchAllIds = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_ALL_TREATMENTS'),
      url: '/treatment/v2/my/all',
      extraPayload: withAlert,
    },
    (body) => readList(body, readTreatment),
  );

/** In hours. `query`: the phone's offset from UTC, encoded, then "&treatmentIds=" and the ids. */
export const getDailyWearTime = (query: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_DAILY_WEAR_TIME'),
      url: `/treatment/v3/wear-time-log/avg-time?zone=${query}`,
      extraPayload: withAlert,
    },
    (body) => ({ avg_wear_time: amountOr(fieldOf(body, 'avg_wear_time'), undefined) }),
  );

export const uploadPhoto = (query: string, data: readonly FormField[]) =>
  apiCall({
    API_CALL: { method: 'PUT', data },
    isMultipart: true,
    TYPES: phasesOf('UPLOAD_PHOTO'),
    url: `/treatment/image?${query}`,
    extraPayload: withAlert,
  });

/** Changes the day on which a photo was taken, in ISO 8601. What comes back names the photo anew, if at all. */
export const updateImageOriginalDate = (imageId: Id, original_date: string) =>
  apiCall(
    {
      API_CALL: { method: 'PUT', data: { original_date } },
      url: `/treatment/images/${encodeURIComponent(imageId)}`,
      extraPayload: silent,
    },
    (body) => (isRecord(body) ? body : {}),
  );
