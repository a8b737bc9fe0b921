export type ReferralRoutes = {
  ReferAFriend: { comingFrom?: string } | undefined;
  HowReferralWork: undefined;
  ReferralCampaign: undefined;
  ReferralCampaignRules: undefined;
  ReferralTermsAndConditions: undefined;
};
