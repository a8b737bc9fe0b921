import { AppConfig } from '@/core/config/AppConfig';
import { Storage } from '@/core/storage/Storage';
import dayjs from '@/localization/dayjs';
import { setCookie } from '@/platform/webPages/cookies';

export const getCookieName = () =>
  AppConfig.ENVIRONMENT_NAME === 'production'
    ? 'AuthToken'
    : `${AppConfig.ENVIRONMENT_NAME}-AuthToken`;

/** Signs the website's pages in to the back-end as the person who uses the app. */
export const writeSessionCookie = async () => {
  const token = (await Storage._retrieveUserToken())?.replace(/^Bearer /, '');
  if (!token) return;
  await setCookie(AppConfig.BASE_URL, {
    name: getCookieName(),
    value: token,
    secure: true,
    expires: dayjs().add(1, 'month').toDate(),
  });
};
