import type { ReactNode } from 'react';
import { Image, Text, TouchableOpacity } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { CustomSkeleton } from '../loading/CustomSkeleton';
import { ReferralGif } from '../referral/ReferralGif';
import { typography } from '../text/typography';

type Props = {
  heading: string;
  icon: ReactNode;
  handleButtonClick: () => void;
  /** Shows a placeholder in the card's place. */
  isLoading: boolean;
  /** Shows the rocking "Limited" tag. */
  showGif?: boolean;
};

/** One row of a menu of cards. */
export const ButtonCard = ({
  heading,
  icon,
  handleButtonClick,
  isLoading,
  showGif = false,
}: Props) => {
  if (isLoading) return <CustomSkeleton customStyle={styles.placeholder} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={handleButtonClick}
      style={styles.card}
    >
      {icon}
      <Text maxFontSizeMultiplier={1.8} style={[styles.heading, showGif && styles.besideTag]}>
        {heading}
      </Text>
      {showGif && <ReferralGif content={translations.ReferralCampaign_limited} />}
      <Image source={global_images.right_arrow_filled} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
};

const styles = ScaledSheet.create({
  placeholder: { width: '100%', height: '50@s', borderRadius: '8@s' },
  card: {
    width: '100%',
    minHeight: '64@s',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '12@s',
    paddingVertical: '12@s',
    paddingHorizontal: '16@s',
    borderRadius: '8@s',
    backgroundColor: Colors.SNOW,
  },
  heading: { ...typography.strong, flexShrink: 1 },
  besideTag: { maxWidth: '65%' },
  arrow: { width: '20@s', height: '20@s', marginLeft: 'auto' },
});
