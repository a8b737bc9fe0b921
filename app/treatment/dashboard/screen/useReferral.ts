import { useEffect } from 'react';

import { Logger } from '@/core/logging/Logger';
import type { ReferralCampaign } from '@/core/records/Referral';
import { fetchReferralDetails } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { formatLanguageCode } from '@/core/requests/languageCode';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import type { Dayjs } from '@/localization/dayjs';

const getReferralBanner = async () => {
  const { countryId = '', id = '' } = store.getState().auth.user;
  const answer = await fetchReferralDetails(countryId, await formatLanguageCode(), id);
  if (isErrorRecord(answer))
    Logger.error(new Error(`status ${answer.statusCode}`), 'Error fetching referral details');
};

const isRunning = ({ start_date_phase_one, end_date_phase_two }: ReferralCampaign, now: Dayjs) =>
  Boolean(start_date_phase_one && end_date_phase_two) &&
  !now.isBefore(start_date_phase_one) &&
  !now.isAfter(end_date_phase_two);

/** Loads the referral offer, and says where on the dashboard it stands. */
export const useReferral = (now: Dayjs) => {
  const details = useAppSelector(({ auth }) => auth.current_referral);
  const countryId = useAppSelector(({ auth }) => auth.user.countryId);
  useEffect(() => void getReferralBanner(), []);

  const campaign = details.referral_campaign ?? {};
  const isCampaignRunning = isRunning(campaign, now);
  const showCampaignCard = isCampaignRunning && countryId === 'SG';
  // Indonesia has no referral programme.
  const isOffered = countryId !== 'ID';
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

export type Referral = ReturnType<typeof useReferral>;
