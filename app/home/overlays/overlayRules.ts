import { marketOf } from '@/core/constants/markets';
import { surveysIn } from '@/core/records/Activity';
import type { Activity } from '@/core/records/Activity';
import type { Id } from '@/core/records/Id';
import { hasService } from '@/platform/outside/services';

import type { HomeFacts } from '../screen/homeLayout';

export type SurveyDetails = { readonly id?: Id; readonly type?: string };

/** What shows once on a device, and the flag that says it has. */
export const ONCE_FLAGS = {
  referralGuide: 'referral_campaign_guide_shown',
  smileJourney: 'smile_journey_modal_shown',
  cameraFeature: 'camera_feature_popup_shown',
} as const;

type OnceKind = keyof typeof ONCE_FLAGS;
const isOnceKind = (kind: string): kind is OnceKind => Object.hasOwn(ONCE_FLAGS, kind);
export const onceKinds = Object.keys(ONCE_FLAGS).filter(isOnceKind);

export type Overlay = { kind: OnceKind } | { kind: 'survey'; surveyDetails: SurveyDetails };

export type OverlayFacts = Pick<HomeFacts, 'user' | 'treatment' | 'skyTrail' | 'countryCode'> & {
  hasCampaignCard: boolean;
  /** The survey that an inbox has started. */
  askedSurvey: SurveyDetails | undefined;
  activities: readonly Activity[];
  /** What this device has shown before, or this visit. */
  past: readonly Overlay['kind'][];
};

/** The one overlay whose turn it is. */
export const dueOverlay = ({ user, past, ...facts }: OverlayFacts): Overlay | undefined => {
  const hasSkyTrail = Boolean(user.id) && facts.skyTrail;
  const surveyDetails = facts.askedSurvey ?? surveysIn(facts.activities).at(-1);
  // The most pressing first.
  const offered: Record<Overlay['kind'], Overlay | false | undefined> = {
    referralGuide: facts.hasCampaignCard && { kind: 'referralGuide' },
    smileJourney: hasSkyTrail &&
      marketOf(facts.countryCode).hasLineSignIn &&
      hasService('line') &&
      !user.lineId && { kind: 'smileJourney' },
    survey: hasSkyTrail && surveyDetails && { kind: 'survey', surveyDetails },
    // Only then is there a tab for the camera.
    cameraFeature: hasSkyTrail && facts.treatment !== null && { kind: 'cameraFeature' },
  };
  return (
    Object.values(offered).find((overlay) => overlay && !past.includes(overlay.kind)) || undefined
  );
};
