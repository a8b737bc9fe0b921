import { land, navigateToHomeScreen } from '@/core/navigation/landings';
import type { GuestSession } from '@/core/store/actions';
import type { AnyNavigation } from '@/core/navigation/ScreenProps';

/** The way back from the forms. A guest who wanted refills, and left no shop page for them, goes home. */
export const leaveSignIn = (
  navigation: AnyNavigation,
  source: string | undefined,
  pageParams: GuestSession['pageParams'],
) => {
  navigation.goBack();
  if (source === 'RefillPurchase' && !pageParams) land(navigateToHomeScreen());
};
