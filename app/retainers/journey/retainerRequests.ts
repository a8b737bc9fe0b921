import { fieldOf } from '@/core/records/readRecord';
import { readRetainerInfo } from '@/core/records/Retainer';
import { isRefused } from '@/core/requests/answers';
import { apiCall } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import { FETCH_RETAINER_INFO_SUCCESS } from '@/core/store/ActionTypes';

export const fetchRetainerInfo = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: { successType: FETCH_RETAINER_INFO_SUCCESS },
      url: '/integrations/salesforce/userdetails/my/retainer',
      service: 'LEADS_V1',
      ifNone: {},
      extraPayload: silent,
    },
    (body) => {
      const data = fieldOf(body, 'data');
      return { data: readRetainerInfo(data) };
    },
  );

/** The service refuses whoever has bought none. Only its silence or its own fault is a failure. */
export const fetchRetainerData = async () => {
  const answer = await fetchRetainerInfo();
  return isRefused(answer) ? { data: undefined } : answer;
};
