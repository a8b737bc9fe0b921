import { navigateTo } from '@/core/navigation/navigationService';
import type { GuestSession } from '@/core/store/actions';
import type { ScreenProps } from '@/shell/ScreenProps';
import { land, navigateToHomeScreen } from '@/shell/start/navigationFunctions';

/** The way back from the forms, which leads on where what opened them has nothing to show. */
export const leaveSignIn = (
  navigation: ScreenProps['navigation'],
  source: string,
  pageParams: GuestSession['pageParams'],
) => {
  navigation.goBack();
  if (source === 'RefillPurchase' && !pageParams) land(navigateToHomeScreen());
  if (source === 'ObtAssessment')
    navigateTo('NewHome', { screen: 'NewHome', params: { screen: 'NewHome' } });
};
