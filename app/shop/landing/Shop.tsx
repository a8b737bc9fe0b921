import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { formatLanguageCode } from '@/core/language/languageCode';
import { resetRoot } from '@/core/navigation/navigationService';
import { fetchSettings } from '@/core/requests/settingsRequests';
import { openExternalLink } from '@/core/website/externalBrowser';
import {
  checkShopifyRedirection,
  generateUrlForExternalBrowser,
} from '@/core/website/shopRedirect';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { ShopLanding } from './ShopLanding';

const redirectToBrowser = () => {
  void openExternalLink(generateUrlForExternalBrowser('shop'));
  resetRoot([{ name: 'NewHome' }]);
};

/** The shop's tab. Where the market buys on the website, it only hands over. */
export const Shop = () => {
  useEffect(() => {
    void formatLanguageCode().then((locale) => fetchSettings(locale));
  }, []);
  useFocusEffect(
    useCallback(() => {
      bugReports.setScreen('Shop');
      if (checkShopifyRedirection()) redirectToBrowser();
    }, []),
  );
  return checkShopifyRedirection() ? null : <ShopLanding />;
};
