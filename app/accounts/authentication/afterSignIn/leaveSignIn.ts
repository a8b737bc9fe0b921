import type { GuestSession } from '@/core/store/actions';
import type { AnyNavigation } from '@/core/navigation/ScreenProps';
import { land, navigateToHomeScreen } from '@/shell/shared/navigationFunctions';

/** The way back from the forms. A guest who wanted refills, and left no shop page for them, goes home. */
export const leaveSignIn = (
  navigation: AnyNavigation,
  source: string | undefined,
  pageParams: GuestSession['pageParams'],
) => {
  navigation.goBack();
  if (source === 'RefillPurchase' && !pageParams) land(navigateToHomeScreen());
};
