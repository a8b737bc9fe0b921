import { useCallback, useState } from 'react';

import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { getAuthTokenForSkyTrail, reportErrorForSkyTrail } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';

import { withoutQueries } from './withoutQueries';

const fetchToken = async (): Promise<string | undefined> => {
  const answer = await getAuthTokenForSkyTrail();
  const token = isErrorRecord(answer) ? undefined : answer?.data.token;
  if (!token)
    void reportErrorForSkyTrail({
      scope: AppConfig.ERROR_REPORT_SCOPE.AUTH_TOKEN_GENERATE,
      message: withoutQueries(JSON.stringify(answer ?? null)),
    });
  return token;
};

/** Gives nothing where there is none; people have been told then. */
export const fetchSkyTrailToken = () =>
  fetchToken().catch((error: unknown) => {
    Logger.log('No token for the treatment pages', error);
    return undefined;
  });

/** The short-lived token with which `openSkyTrail` signs the person in there. */
export const useAuthHook = () => {
  const [loading, setLoading] = useState(false);

  const getAuthToken = useCallback(async () => {
    setLoading(true);
    const token = await fetchSkyTrailToken();
    setLoading(false);
    return token;
  }, []);

  return { loading, getAuthToken };
};
