import { AppConfig } from '@/core/config/AppConfig';
import { englishDate } from '@/localization/dayjs';
import { getLanguage } from '@/localization/translations';

/** What every request to the back-end carries. `token` is the stored one, "Bearer " included. */
export const getHeaders = (token: string | null, isMultipart = false): Record<string, string> => ({
  Accept: 'application/json',
  ...(token && { Authorization: token }),
  // The sender of a form adds its boundary to this: see the HTTP client.
  'Content-Type': isMultipart ? 'multipart/form-data' : 'application/json',
  app_version: AppConfig.APP_VERSION,
  app_locale: 'en',
  // Android sends no other letters in a header, and the phone's name may have them.
  device_info: AppConfig.DEVICE_INFO.replace(/[^ -~]/g, ''),
  build_number: AppConfig.BUILD_NUMBER,
  'Accept-Language': getLanguage(),
  tz: englishDate(new Date(), 'Z'),
  'x-platform': 'App',
});
