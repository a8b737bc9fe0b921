import { ALIGNERS_ORDERED } from '@/core/constants/statuses';
import { deliveryOf } from '@/core/navigation/landings';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';
import { awaitedPageOf, stageOf } from '@/core/treatment/stage';
import type { AwaitedStatus, Stage } from '@/core/treatment/stage';

type Navigator = Pick<Navigation<'TMHome'>, 'navigate'>;

/** The page that tells when the aligners come. */
export const navigateToStatusScreen = (
  navigation: Navigator,
  treatment: Treatment,
  type: AwaitedStatus = ALIGNERS_ORDERED,
) => navigation.navigate('StatusScreen', { type, ...deliveryOf(treatment) });

/** The dashboard is for a treatment under way: before and after it, other screens are. */
export const handleNavigationBasedOnTreatmentStatus = (
  treatment: Treatment,
  navigation: Navigator & Pick<Navigation<'TMHome'>, 'goBack'>,
) => {
  const start = () => {
    // Back from the status page must not uncover a dashboard of aligners that nobody wears yet.
    navigation.goBack();
    navigation.navigate('StatusScreen', { type: 'TREATMENT_ONBOARDING' });
  };
  const roads: Record<Stage, () => void> = {
    awaited: () => {
      navigation.goBack();
      navigateToStatusScreen(navigation, treatment, awaitedPageOf(treatment));
    },
    fittingAhead: start,
    fittingOver: start,
    ready: start,
    underWay: () => {},
    finished: () => navigation.navigate('TMMyProgress', { notificationType: null }),
    unknown: () => {},
  };
  roads[stageOf(treatment)]();
};
