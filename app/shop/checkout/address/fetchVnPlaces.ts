import { apiCall } from '@/core/requests/apiCall';
import type { Answer } from '@/core/requests/apiCall';
import { unheard } from '@/core/requests/onFailure';

import { readVnPlaces } from './places';
import type { VnPlaces } from './places';

export const fetchVnPlaces = (): Promise<Answer<VnPlaces>> =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: '/common/address-mapping?countrycode=VN',
      service: 'IMS_V1',
      extraPayload: unheard,
    },
    readVnPlaces,
  );
