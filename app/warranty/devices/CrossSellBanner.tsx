import { Image, Text, TouchableOpacity, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { CrossSellBanner as Content } from '@/core/records/Warranty';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../warrantyLook';

type Props = { bannerContent: Content; onBannerPress?: () => void };

const identity = controlProps('aligner_story_banner');

/** A name alone would hide the offer from screen readers. */
const labelOf = ({ crossSellHeader, crossSellBody, crossSellButtonText }: Content) =>
  [identity.accessibilityLabel, crossSellHeader, crossSellBody, crossSellButtonText].join(' ');

export const CrossSellBanner = ({ bannerContent, onBannerPress }: Props) => (
  <TouchableOpacity
    {...identity}
    accessibilityLabel={labelOf(bannerContent)}
    activeOpacity={0.7}
    onPress={onBannerPress}
    style={[look.panel, styles.banner]}
  >
    <Image aria-hidden source={global_images.warranty_banner} style={styles.picture} />
    <View style={styles.words}>
      <Text style={typography.strong}>{bannerContent.crossSellHeader}</Text>
      <Text style={typography.small}>{bannerContent.crossSellBody}</Text>
      <View style={styles.pill}>
        <Text style={[typography.smallStrong, styles.pillText]}>
          {bannerContent.crossSellButtonText}
        </Text>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = ScaledSheet.create({
  banner: { minHeight: '173@s', justifyContent: 'center', overflow: 'hidden' },
  picture: { position: 'absolute', right: 0, bottom: 0, width: '131@s', height: '173@s' },
  words: { width: '60%', gap: 8 },
  pill: {
    width: '90%',
    marginTop: 4,
    padding: 8,
    borderRadius: 24,
    backgroundColor: Colors.LIGHT_BLUE,
  },
  pillText: { textAlign: 'center', color: Colors.WHITE },
});
