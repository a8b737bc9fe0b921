import type { ProgressRoutes } from './progress';

export type ReferralRoutes = {
  ReferAFriend:
    | {
        comingFrom?: string;
        /** The status page to return to, when coming from "AlignersOrdered". */
        alignerData?: ProgressRoutes['StatusScreen'];
      }
    | undefined;
  HowReferralWork: { referralAmount?: string } | undefined;
  ReferralCampaign: { comingFrom?: string } | undefined;
  ReferralCampaignRules: { comingFrom?: string } | undefined;
  ReferralTermsAndConditions: undefined;
};
