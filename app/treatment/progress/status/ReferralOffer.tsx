import { useState } from 'react';

import { ButtonCard } from '@/components/buttons/ButtonCard';
import { CrownIcon } from '@/components/icons/CrownIcon';
import { ReferralCard } from '@/components/referral/ReferralCard';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import type { Routes } from '@/core/navigation/params/Routes';
import { getReferralBanner } from '@/core/requests/referralOffer';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';

import { referralCardOf } from './statusRules';

type Props = {
  /** The status page to come back to. */
  alignerData: Routes['StatusScreen'];
  isLoading: boolean;
};

const openContest = () => {
  navigateToProfileStack('ReferralCampaign');
  logEvent(events.referral_card_clicked.id, {
    card_type: 'Limited Referral Card',
    icon_screen: 'Aligners ordered',
  });
};

/** Something to do while waiting: tell a friend. */
export const ReferralOffer = ({ alignerData, isLoading }: Props) => {
  const { id, countryId } = useAppSelector(({ auth }) => auth.user);
  const banner = useAppSelector(({ auth }) => auth.current_referral);
  const [now] = useState(Date.now);
  useLoad(getReferralBanner, id && countryId ? [] : null);

  const openReferrals = () => {
    navigateToProfileStack('ReferAFriend', { comingFrom: 'AlignersOrdered', alignerData });
    logEvent(events.referral_card_clicked.id, { screen: 'Aligners ordered' });
  };

  const card = referralCardOf(banner, countryId, now);
  if (!card) return null;
  if (card === 'banner')
    return <ReferralCard referralDetails={banner} onPressCard={openReferrals} />;
  return (
    <ButtonCard
      heading={formatString(
        translations.ReferralCampaign_contest_card,
        banner.referral_campaign?.first_prize,
      )}
      icon={<CrownIcon />}
      showGif
      isLoading={isLoading}
      handleButtonClick={openContest}
    />
  );
};
