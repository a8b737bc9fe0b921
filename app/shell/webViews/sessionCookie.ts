import { useEffect, useState } from 'react';

import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { currentToken } from '@/core/requests/session/session';
import dayjs from '@/localization/dayjs';
import { setCookie } from '@/platform/webPages/cookies';

export const getCookieName = () =>
  AppConfig.ENVIRONMENT_NAME === 'production'
    ? 'AuthToken'
    : `${AppConfig.ENVIRONMENT_NAME}-AuthToken`;

/** Signs the website's pages in to the back-end as the person who uses the app. */
export const writeSessionCookie = async () => {
  const token = currentToken();
  if (!token) return;
  await setCookie(AppConfig.BASE_URL, {
    name: getCookieName(),
    value: token,
    secure: true,
    expires: dayjs().add(1, 'month').toDate(),
  });
};

/**
 * The address that a page may load now. One that is to be signed in gets it once the cookie is
 * written, since its first request must carry it; where that fails, it loads without.
 */
export const useSignedInUrl = (url: string, authenticated: boolean) => {
  const [signedInUrl, setSignedInUrl] = useState('');
  useEffect(() => {
    if (!authenticated) return;
    let isWanted = true;
    void writeSessionCookie()
      .catch(() => Logger.error(new Error('The sign-in cookie could not be written')))
      .then(() => isWanted && setSignedInUrl(url));
    return () => {
      isWanted = false;
    };
  }, [authenticated, url]);
  return authenticated ? signedInUrl : url;
};
