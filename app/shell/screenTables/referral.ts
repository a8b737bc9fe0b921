import type { ReferralRoutes } from '@/core/navigation/params/referral';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const referralScreens: ScreenTable<ReferralRoutes> = {
  ReferAFriend: lazyScreen(() => import('@/referral/ReferAFriendScreen'), 'ReferAFriendScreen'),
  HowReferralWork: lazyScreen(() => import('@/referral/oldPage/HowReferralWork'), 'HowReferralWork'),
  ReferralCampaign: lazyScreen(() => import('@/referral/campaign/ReferralCampaignScreen'), 'ReferralCampaignScreen'),
  ReferralCampaignRules: lazyScreen(() => import('@/referral/campaign/CampaignRules'), 'CampaignRules'),
  ReferralTermsAndConditions: lazyScreen(() => import('@/referral/campaign/TermsAndConditions'), 'TermsAndConditions'),
};
