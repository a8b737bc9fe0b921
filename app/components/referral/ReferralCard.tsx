import { Image, Text, TouchableOpacity, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

type Props = {
  onPressCard: () => void;
  referralDetails: { title?: string | null; images?: { SMALL?: string | null } | null };
};

/** The banner of the current referral offer. */
export const ReferralCard = ({ onPressCard, referralDetails }: Props) => {
  const uri = referralDetails.images?.SMALL;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPressCard}
      style={styles.card}
    >
      <View style={styles.picture}>
        {uri ? <Image source={{ uri }} resizeMode="cover" style={styles.fill} /> : null}
      </View>
      <Text style={styles.title}>{referralDetails.title} </Text>
      <Image source={global_images.right_arrow} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
};

const styles = ScaledSheet.create({
  card: {
    width: '100%',
    minHeight: '64@s',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '12@s',
    paddingVertical: '10@s',
    paddingHorizontal: '16@s',
    borderRadius: '8@s',
    backgroundColor: Colors.IVORY,
  },
  picture: { width: '20%', aspectRatio: 1.3375 },
  fill: { width: '100%', height: '100%' },
  title: { ...typography.strong, flex: 1 },
  arrow: { width: '16@s', height: '16@s' },
});
