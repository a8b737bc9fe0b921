import type { ReferralRoutes } from '@/core/navigation/params/referral';

import { toCome, walk } from '../walk';

export const referral = walk<ReferralRoutes>({
  ReferAFriend: toCome,
  HowReferralWork: toCome,
  ReferralCampaign: toCome,
  ReferralCampaignRules: toCome,
  ReferralTermsAndConditions: toCome,
});
