import { apiCall } from '@/core/requests/apiCall';
import type { Answer } from '@/core/requests/apiCall';
import { unheard } from '@/core/requests/onFailure';
import {
  CHECKOUT_ADDRESS_FIELDS_FETCH_FAIL,
  CHECKOUT_ADDRESS_FIELDS_FETCH_SUCCESS,
} from '@/core/store/ActionTypes';

import { readVnPlaces } from './places';
import type { VnPlaces } from './places';

export const fetchVNAddressFields = (): Promise<Answer<VnPlaces>> =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: CHECKOUT_ADDRESS_FIELDS_FETCH_SUCCESS,
        failureType: CHECKOUT_ADDRESS_FIELDS_FETCH_FAIL,
      },
      url: '/common/address-mapping?countrycode=VN',
      service: 'IMS_V1',
      extraPayload: unheard,
    },
    readVnPlaces,
  );
