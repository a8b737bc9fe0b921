import { IntercomService } from '@/core/chat/IntercomService';
import { land } from '@/core/navigation/landings';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { store } from '@/core/store/store';
import { hasCareTeam } from '@/core/treatment/rights';

import { landingAfterSignIn } from './landingAfterSignIn';
import type { SignInTarget } from './landingAfterSignIn';

/** Where a sign-in came from. */
export type SignInContext = {
  source?: string;
  /** Whether the person still waits to be led on; without it they do, wherever they have gone. */
  isWanted?: () => boolean;
};

/** Leads on from the sign-in screens. */
export const navigateAfterProcess = (
  context: SignInContext,
  target: SignInTarget,
  user: User,
  treatment?: Treatment,
  params?: Routes['NewHome'],
) => {
  if (context.isWanted?.() === false) return;
  if (context.source === 'intercom' && hasCareTeam(treatment)) IntercomService.displayMessenger();
  const { pageParams } = store.getState().shop.guestSession;
  land(landingAfterSignIn(target, { ...context, user, treatment, params, pageParams }));
};

/** The profile menu takes the place of the sign-in screens. */
export const navigateToMyProfile = (navigation: Pick<Navigation<'SignIn'>, 'reset'>) =>
  navigation.reset({ index: 0, routes: [{ name: 'MyProfile' }] });
