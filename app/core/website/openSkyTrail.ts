import { AppConfig } from '@/core/config/AppConfig';
import { SkyTrailLocale } from '@/core/constants/websiteLocales';
import { reportErrorForSkyTrail } from '@/core/requests/CoreApi';
import { SET_SKYTRAIL_WEBVIEW } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { openInAppBrowser } from './externalBrowser';
import { WEBSITE_BASE_URL, WEBVIEW_TYPES } from './externalUrls';
import { localeKey } from './localeKey';
import { SKY_TRAIL_INJECTED_JAVASCRIPT } from './pageScripts';
import { withoutQueries } from './withoutQueries';

export const PageTypes = { ALIGNER: 'aligner', RETAINER: 'retainer' } as const;

export type PageType = (typeof PageTypes)[keyof typeof PageTypes];

/**
 * Opens the treatment pages of the website, signed in by the token of `useAuthHook`; without one the
 * page asks for the sign-in itself.
 */
export const openSkyTrail = async (
  country: string | undefined,
  language: string | undefined,
  token: string | undefined,
  showWearTimeInfo = false,
  pageType: PageType = PageTypes.ALIGNER,
): Promise<void> => {
  try {
    const locale = SkyTrailLocale[localeKey(country, language)] ?? SkyTrailLocale.sg_en;
    const url =
      `${WEBSITE_BASE_URL}/${locale}/sky-trail/treatment-overview` +
      `?token=${encodeURIComponent(token ?? '')}&page_type=${pageType}` +
      (showWearTimeInfo ? '&show_wear_time_info=true' : '');
    if (AppConfig.IS_ANDROID) {
      const source = '&sky_trail_source=app_photo_module&source=app&platform=android';
      await openInAppBrowser(url + source);
      return;
    }
    store.dispatch({
      type: SET_SKYTRAIL_WEBVIEW,
      payload: {
        url,
        toWebsite: WEBVIEW_TYPES.SkyTrail,
        visible: true,
        injectedJavaScript: SKY_TRAIL_INJECTED_JAVASCRIPT,
      },
    });
  } catch (error) {
    void reportErrorForSkyTrail({
      scope: AppConfig.ERROR_REPORT_SCOPE.WEBVIEW_OPEN,
      message: withoutQueries(String(error)),
    });
  }
};
