import type { ReferralRoutes } from '@/core/navigation/params/referral';

import { walk } from './walk';

export const referral = walk<ReferralRoutes>({
  ReferAFriend: [
    {
      person: 'wira',
      shows: 'S$ 400',
      andThen: async (phone, texts) => {
        await phone.press(texts.Referafriend_redeem);
        await phone.sees(texts.Referafriend_addressDetails_placeholder_1);
      },
    },
    {
      person: 'hana',
      shows: (texts) => texts.Referafriend_share,
      andThen: async (phone, texts) => {
        await phone.press(texts.Referafriend_share);
        await phone.sees(texts.Referafriend_share_more);
      },
    },
    { person: 'ploy', shows: (texts) => texts.Referafriend_how_referal_works },
  ],
  HowReferralWork: { person: 'ploy', params: { referralAmount: '฿3,000' }, shows: /฿3,000/ },
  ReferralCampaign: {
    person: 'wira',
    setUp: (ask) => ask('POST', '/dev/referral-campaign', {}),
    stored: { referral_campaign_rules_shown: 'true' },
    shows: 'You’re in 112th place',
    andThen: async (phone, texts) => {
      await phone.press(texts.ReferralCampaign_see_full_list);
      await phone.sees('7th');
    },
  },
  ReferralCampaignRules: {
    person: 'wira',
    setUp: (ask) => ask('POST', '/dev/referral-campaign', {}),
    shows: (texts) => texts.ReferralCampaign_rules_qstn1,
  },
  ReferralTermsAndConditions: { person: 'wira', shows: (texts) => texts.ReferralCampaign_terms_9 },
});
