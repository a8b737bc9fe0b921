import type { ReferralCampaign } from '@/core/records/Referral';
import { useAppSelector } from '@/core/store/hooks';

export const useCampaign = (): ReferralCampaign =>
  useAppSelector(({ auth }) => auth.current_referral.referral_campaign) ?? {};
