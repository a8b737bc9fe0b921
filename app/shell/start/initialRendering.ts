/*
 * Reads two stored marks in a fixed order: without the onboarding one a person gets the
 * onboarding, without the privacy one the privacy policy, and with both the home screen.
 */
import {
  navigatePrivacyPolicyScreen,
  navigateToHomeScreen,
  navigateToOnBoardingScreen,
} from '@/core/navigation/landings';
import { Storage } from '@/core/storage/Storage';
import type { Landing } from '@/core/navigation/routes';

export const hasAcceptedPrivacy = async () =>
  Boolean(await Storage._retrieveDataItem('privacy_policy_accepted'));

/** Where a start leads that has nothing else to open. */
export const initialRendering = async (): Promise<Landing> => {
  if (!(await Storage._retrieveOnboardingDisplayedStatus())) return navigateToOnBoardingScreen();
  return (await hasAcceptedPrivacy()) ? navigateToHomeScreen() : navigatePrivacyPolicyScreen();
};
