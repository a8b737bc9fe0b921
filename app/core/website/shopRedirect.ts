import { marketOf } from '@/core/constants/markets';
import { SHOP_LOCALE, WARRANTY_LOCALES } from '@/core/constants/websiteLocales';
import { isFeatureOn } from '@/core/featureFlags/featureForPerson';
import { store } from '@/core/store/store';

import { ALIGNER_SITE_URL, JAPAN_SHOP_URL, WEBSITE_BASE_URL } from './externalUrls';
import { localeKey, websiteLanguage } from './localeKey';

/** Whether the market buys in the web shop instead of in the app. */
export const checkShopifyRedirection = (): boolean => {
  const { user, countryDetails } = store.getState().auth;
  return (
    marketOf(countryDetails.countryCode).hasOwnWebsite ||
    marketOf(user.countryId).hasOwnWebsite ||
    isFeatureOn('shopify_integration_enabled', countryDetails.country)
  );
};

/** The address of a page that the website has and the app has not. */
export const generateUrlForExternalBrowser = (kind: 'shop' | 'warranty' | 'info'): string => {
  const { user, countryDetails } = store.getState().auth;
  const { countryCode } = countryDetails;
  if (!user.id && marketOf(countryCode).hasOwnWebsite) return JAPAN_SHOP_URL;
  const language = user.language || 'en';
  switch (kind) {
    case 'shop': {
      if (marketOf(user.countryId).hasOwnWebsite) return JAPAN_SHOP_URL;
      const locale = SHOP_LOCALE[localeKey(countryCode, language)] ?? SHOP_LOCALE.sg_en;
      return `${WEBSITE_BASE_URL}/${locale}/shopall`;
    }
    case 'warranty': {
      const locale = `${countryCode.toLowerCase()}-${websiteLanguage(language)}`;
      const page = WARRANTY_LOCALES.includes(locale) ? locale : 'sg-en';
      return `${WEBSITE_BASE_URL}/${page}/warranty-activation`;
    }
    case 'info':
      return ALIGNER_SITE_URL;
  }
};
