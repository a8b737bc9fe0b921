import { ALIGNERS_ORDERED, PENDING } from '@/core/constants/statuses';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';
import { isBeforeArrival, isFinished } from '@/core/treatment/treatmentState';

type Navigator = Pick<Navigation<'TMHome'>, 'navigate'>;

/** The page that tells when the aligners come. */
export const navigateToStatusScreen = (
  navigation: Navigator,
  treatment: Treatment,
  type: string = ALIGNERS_ORDERED,
) =>
  navigation.navigate('StatusScreen', {
    type,
    isEstimationAvailable: Boolean(treatment.estimated_delivery_date),
    deliveryDate: treatment.estimated_delivery_date ?? treatment.aligner_ordered_date,
  });

/** The dashboard is for a treatment under way: before and after it, other screens are. */
export const handleNavigationBasedOnTreatmentStatus = (
  treatment: Treatment,
  navigation: Navigator & Pick<Navigation<'TMHome'>, 'goBack'>,
) => {
  const isPending = treatment.treatment_status === PENDING;
  // Back from the status page must not uncover a dashboard of aligners that nobody wears yet.
  if (isBeforeArrival(treatment) || isPending) navigation.goBack();

  if (isBeforeArrival(treatment))
    navigateToStatusScreen(navigation, treatment, treatment.treatment_status);
  else if (isFinished(treatment)) navigation.navigate('TMMyProgress', { notificationType: null });
  else if (isPending) navigation.navigate('StatusScreen', { type: 'TREATMENT_ONBOARDING' });
};
