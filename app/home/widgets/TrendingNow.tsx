import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { Colors } from '@/core/constants/Colors';
import type { TrendingBanner } from '@/core/records/Settings';
import { translations } from '@/localization/translations';

import { SectionHeading } from './SectionHeading';

type Props = {
  banners?: readonly TrendingBanner[];
  isLoading: boolean;
  pressHandler: (target: { redirectionPage?: string; isAligner?: boolean; isBanner: true }) => void;
};

export const TrendingNow = ({ banners = [], isLoading, pressHandler }: Props) => {
  const pictured = banners.filter(({ image_url }) => image_url);
  if (pictured.length === 0) return null;

  const handleBannerRedirection = ({ page_id, aligner }: TrendingBanner) =>
    pressHandler({ redirectionPage: page_id, isAligner: aligner, isBanner: true });

  return (
    <View style={styles.list}>
      <SectionHeading title={translations.whats_trending} />
      {pictured.map((banner, index) => (
        <View key={banner.id} style={styles.frame}>
          {isLoading ? (
            <CustomSkeleton />
          ) : (
            <TouchableOpacity
              accessibilityRole="button"
              // All that a banner says is in its picture.
              accessibilityLabel={`${translations.whats_trending} ${index + 1}`}
              activeOpacity={0.8}
              onPress={() => handleBannerRedirection(banner)}
              style={StyleSheet.absoluteFill}
            >
              <Image source={{ uri: banner.image_url }} resizeMode="cover" style={styles.picture} />
            </TouchableOpacity>
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12 },
  frame: {
    width: '100%',
    aspectRatio: 327 / 296,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.ALABASTER,
  },
  picture: { width: '100%', height: '100%' },
});
