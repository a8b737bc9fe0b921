import type { ProgressRoutes } from './progress';

export type ReferralRoutes = {
  ReferAFriend:
    | {
        comingFrom?: 'NewHome' | 'deeplink' | 'AlignersOrdered';
        /** The status page to return to, when coming from "AlignersOrdered". */
        alignerData?: ProgressRoutes['StatusScreen'];
      }
    | undefined;
  HowReferralWork: { referralAmount?: string } | undefined;
  ReferralCampaign: { comingFrom?: 'NewHome' } | undefined;
  ReferralCampaignRules: undefined;
  ReferralTermsAndConditions: undefined;
};
