import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { resetRoot } from '@/core/navigation/navigationService';
import { formatLanguageCode } from '@/core/requests/languageCode';
import { openExternalLink } from '@/core/skyTrail/externalBrowser';
import {
  checkShopifyRedirection,
  generateUrlForExternalBrowser,
} from '@/core/skyTrail/shopRedirect';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { fetchSettings } from '@/shell/shared/settingsRequests';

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
