import { marketOf } from '@/core/constants/markets';
import { getReferralBanner, isCampaignRunningAt } from '@/core/requests/referralOffer';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { mayRefer } from '@/core/treatment/rights';
import type { Dayjs } from '@/localization/dayjs';

/** Loads the referral offer, and says where on the dashboard it stands. */
export const useReferral = (now: Dayjs) => {
  const details = useAppSelector(({ auth }) => auth.current_referral);
  const countryId = useAppSelector(({ auth }) => auth.user.countryId);
  useLoad(getReferralBanner, []);

  const campaign = details.referral_campaign ?? {};
  const isCampaignRunning = isCampaignRunningAt(campaign, now.valueOf());
  const showCampaignCard = isCampaignRunning && marketOf(countryId).hasReferralCampaigns;
  const isOffered = mayRefer({ countryId });
  const position = details.position?.TREATMENT_DASHBOARD;
  const hasCard = isOffered && (!isCampaignRunning || (position === 'MIDDLE' && !showCampaignCard));

  return {
    details,
    campaign,
    isOffered,
    isCampaignRunning,
    showCampaignCard,
    card_position: hasCard ? position : undefined,
  };
};
