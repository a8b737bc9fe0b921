import { ButtonCard } from '@/components/buttons/ButtonCard';
import { GuideGap } from '@/components/guides/GuideGap';
import { CrownIcon } from '@/components/icons/CrownIcon';
import { ReferralCard } from '@/components/referral/ReferralCard';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { Dashboard } from '../useDashboard';

type Props = { dashboard: Dashboard; position: 'TOP' | 'MIDDLE' | 'BOTTOM' };

/** One of the three places for the referral card. A campaign takes the middle one. */
export const ReferralSlot = ({ dashboard, position }: Props) => {
  const { navigation, referral, showGuide, showReferralCampaignGuide } = dashboard;
  if (dashboard.state.isLoading || showGuide) return null;

  if (position === 'MIDDLE' && referral.showCampaignCard) {
    if (showReferralCampaignGuide) return <GuideGap style={styles.gap} />;
    const prize = referral.campaign.first_prize ?? '';
    return (
      <ButtonCard
        heading={formatString(translations.ReferralCampaign_contest_card, prize)}
        icon={<CrownIcon />}
        isLoading={false}
        showGif
        handleButtonClick={() => {
          navigation.navigate('ReferralCampaign');
          logEvent(events.referral_card_clicked.id, {
            icon_type: 'Limited Referral Card',
            icon_screen: 'TM Dashboard',
          });
        }}
      />
    );
  }

  if (position !== referral.card_position || showReferralCampaignGuide) return null;
  return (
    <ReferralCard
      referralDetails={referral.details}
      onPressCard={() => {
        logEvent(events.referral_card_clicked.id, {
          screen: 'TM Dashboard',
          card_type: 'Referral Card',
          card_position: position,
        });
        navigation.navigate('ReferAFriend');
      }}
    />
  );
};

const styles = ScaledSheet.create({ gap: { height: '64@s' } });
