import { ALIGNERS_ORDERED } from '@/core/constants/statuses';
import { deliveryOf } from '@/core/navigation/landings';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { treatmentRoute } from '@/core/navigation/treatmentRoute';
import type { Treatment } from '@/core/records/Treatment';

type Navigator = Pick<Navigation<'TMHome'>, 'navigate'>;

/** The page that tells when the aligners come. */
export const navigateToStatusScreen = (navigation: Navigator, treatment: Treatment) =>
  navigation.navigate('StatusScreen', { type: ALIGNERS_ORDERED, ...deliveryOf(treatment) });

/** The dashboard is for a treatment under way: before and after it, other screens are. */
export const handleNavigationBasedOnTreatmentStatus = (
  treatment: Treatment,
  navigation: Navigator & Pick<Navigation<'TMHome'>, 'goBack'>,
) => {
  const route = treatmentRoute(treatment);
  if (route.name === 'TMHome') return;
  // Back from the status page must not uncover a dashboard of aligners that nobody wears yet.
  if (route.name === 'StatusScreen') navigation.goBack();
  navigation.navigate(route.name, route.params);
};
