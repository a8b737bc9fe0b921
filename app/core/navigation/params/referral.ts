import type { ProgressRoutes } from './progress';

export type ReferralRoutes = {
  ReferAFriend:
    | {
        comingFrom?: string;
        /** The status page to return to, when coming from "AlignersOrdered". */
        alignerData?: ProgressRoutes['StatusScreen'];
      }
    | undefined;
  HowReferralWork: undefined;
  ReferralCampaign: { comingFrom?: string } | undefined;
  ReferralCampaignRules: undefined;
  ReferralTermsAndConditions: undefined;
};
