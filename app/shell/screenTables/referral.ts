import type { ReferralRoutes } from '@/core/navigation/params/referral';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const referralScreens: ScreenTable<ReferralRoutes> = {
  ReferAFriend: ScreenToCome,
  HowReferralWork: ScreenToCome,
  ReferralCampaign: ScreenToCome,
  ReferralCampaignRules: ScreenToCome,
  ReferralTermsAndConditions: ScreenToCome,
};
