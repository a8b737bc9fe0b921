import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import { checkShopifyRedirection } from '@/core/website/shopRedirect';

export const navigateToHome = () => resetRoot([{ name: 'NewHome' }]);

/** Without the shop's tab, the products are on the home screen. */
export const navigateToShop = () =>
  checkShopifyRedirection() ? navigateTo('Shop') : navigateToHome();
