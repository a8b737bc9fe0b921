import type { Id } from '@/core/records/Id';
import { readList, recordReader, text } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

const readPhoto = recordReader('SwitchPhoto', { url: text });

/** The switch photos that were sent for this aligner. */
export const fetchCurrentAlignerImages = (treatmentId: Id, aligner: number) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_ALIGNER_PHOTO'),
      url: `/chat/treatment/${encodeURIComponent(treatmentId)}/images/${aligner}?image_source=SWITCH`,
      extraPayload: withAlert,
    },
    (body) => readList(body, readPhoto),
  );
