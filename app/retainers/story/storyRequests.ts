import { apiCall } from '@/core/requests/apiCall';
import { unheard } from '@/core/requests/onFailure';
import { fetchShopQueryParams } from '@/core/shop/shopMarket';
import {
  SHOP_ALIGNER_PAGE_CONTENT_FETCH_FAIL,
  SHOP_ALIGNER_PAGE_CONTENT_FETCH_SUCCESS,
} from '@/core/store/ActionTypes';

import { readAlignerStory } from './alignerStory';

export const fetchAlignerPageContent = async () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: SHOP_ALIGNER_PAGE_CONTENT_FETCH_SUCCESS,
        failureType: SHOP_ALIGNER_PAGE_CONTENT_FETCH_FAIL,
      },
      url: `/common/aligner-story?${await fetchShopQueryParams()}`,
      service: 'IMS_V1',
      extraPayload: unheard,
    },
    readAlignerStory,
  );
