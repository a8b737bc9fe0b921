import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showFailure } from '@/core/messages/showFailure';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import { isPatient } from '@/core/records/User';
import { store } from '@/core/store/store';
import { openExternalLink } from '@/core/website/externalBrowser';
import { WEBVIEW_TYPES, externalUrlGenerator } from '@/core/website/externalUrls';
import {
  checkShopifyRedirection,
  generateUrlForExternalBrowser,
} from '@/core/website/shopRedirect';
import { setBlogWebView } from '@/core/website/webViewActions';
import { REQUEST_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

import { PRODUCT_IDS } from '../homeConstants';
import type { HomeTile } from '../homeConstants';
import { FROM_HOME, refreshProfile } from './treatmentTaps';

const openWebsite = (page: Parameters<typeof generateUrlForExternalBrowser>[0]) =>
  void openExternalLink(generateUrlForExternalBrowser(page));

/** The tab of the shop is absent wherever the rail shows. */
export const navigateToShop = () => openWebsite('shop');

export const navigateToReferral = () => navigateToProfileStack('ReferAFriend', FROM_HOME);

export const navigateToPurchaseHistory = () => navigateToProfileStack('PurchaseHistory');

const onPressAssessTile = () => {
  logEvent(events.zuz_homepage_tile_clicked.id);
  refreshProfile();
  if (isPatient(store.getState().auth.user))
    navigateTo('AlignerStatusScreen', { type: 'start_treatment', openedBy: 'NewHome' });
  else resetRoot([{ name: 'NewHome' }, { name: 'AlignerAcquisition' }]);
};

/** The tiles that lead on at once; the journey's has to find out where. */
export const onPressImage = ({ id, screen }: HomeTile) => {
  switch (id) {
    case PRODUCT_IDS.ASSESS_MY_SMILE:
      return onPressAssessTile();
    case PRODUCT_IDS.MY_WARRANTY:
      return checkShopifyRedirection()
        ? openWebsite('warranty')
        : navigateTo('WarrantyRedirection', { entryPoint: 'Home' });
    case PRODUCT_IDS.REFER_OR_SHOP:
      if (screen === 'ReferAFriend') return navigateToReferral();
      logEvent(events.shop_clicked.id);
      return openWebsite(checkShopifyRedirection() ? 'shop' : 'info');
  }
};

type ProductTarget = {
  /** Of a banner: a category or a web address. */
  redirectionPage?: string;
  isAligner?: boolean;
  isBanner?: boolean;
  categoryId?: string;
  variantColor?: string;
};

const openAlignerPage = async () =>
  store.dispatch(
    setBlogWebView({
      url: await externalUrlGenerator(WEBVIEW_TYPES.InvisibleBraces),
      visible: true,
      toWebsite: 'braces',
      androidHardwareAccelerationDisabled: false,
      androidLayerType: 'software',
    }),
  );

export const onPressProduct = async ({
  isAligner,
  isBanner,
  variantColor,
  ...named
}: ProductTarget) => {
  const target = named.redirectionPage ?? named.categoryId ?? '';
  if (isAligner) await openAlignerPage();
  else if (/^https?:\/\//.test(target)) await openExternalLink(target);
  else navigateTo('ProductListing', { categoryId: target, variantColor, isBanner });
};

const logReferralPress = (card_type: string) =>
  logEvent(events.referral_card_clicked.id, { icon_screen: 'Home', card_type });

export const onPressReferralCard = (kind: 'ICON' | 'CARD') => {
  logReferralPress(kind === 'ICON' ? 'GIF Gift Box' : 'Referral Card');
  navigateToReferral();
};

export const handleOnPressReferralContest = () => {
  navigateToProfileStack('ReferralCampaign', FROM_HOME);
  logReferralPress('Limited Referral Card');
};

export const onPressSmileIcon = () => navigateTo('Surveys', { from: 'NewHome' });

export const onPressChatIcon = async () => {
  const isInFront = notePlace();
  const chat = await withinTime(REQUEST_TIME_LIMIT, () => import('./chat')).catch(showFailure);
  if (isInFront()) await chat?.openChatFromHome();
};
