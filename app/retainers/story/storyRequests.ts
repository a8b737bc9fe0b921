import { apiCall } from '@/core/requests/apiCall';
import { unheard } from '@/core/requests/onFailure';
import { fetchShopQueryParams } from '@/core/shop/shopMarket';

import { readAlignerStory } from './alignerStory';

export const fetchAlignerStory = async () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `/common/aligner-story?${await fetchShopQueryParams()}`,
      service: 'IMS_V1',
      extraPayload: unheard,
    },
    readAlignerStory,
  );
