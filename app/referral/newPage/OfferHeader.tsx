import { Image, Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ReferralBanner, ReferralPage } from '@/core/records/Referral';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { referral: ReferralBanner; page: ReferralPage; onStartEarning: () => void };

export const OfferHeader = ({ referral, page, onStartEarning }: Props) => {
  const { referrer_amount: own, referred_amount: friends } = referral;
  return (
    <GradientSurface colors={[Colors.DARK_NAVY, Colors.COBALT]} style={styles.block}>
      {own ? (
        <Text
          accessibilityRole="header"
          style={[typography.heading, typography.onDark, typography.centred]}
        >
          {page.title || formatString(translations.Referafriend_refer_a_friend_heading, own)}
        </Text>
      ) : null}
      <Image
        aria-hidden
        source={global_images.referral_earn_cash}
        resizeMode="contain"
        style={styles.picture}
      />
      {own && friends ? (
        <Text style={[typography.body, typography.onDark, typography.centred]}>
          {page.description ||
            formatString(translations.Referafriend_receive_cash_for_successful, own, friends)}
        </Text>
      ) : null}
      <ActionButton text={translations.Referafriend_start_earning} onPress={onStartEarning} />
    </GradientSurface>
  );
};

const styles = ScaledSheet.create({
  block: {
    gap: 16,
    paddingHorizontal: 20,
    paddingBottom: 24,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  picture: { width: '100%', height: '140@ms' },
});
