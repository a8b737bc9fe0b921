import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { TransparentStar } from '@/components/icons/TransparentStar';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { moderateScale } from '@/platform/screen/scaledSizes';

type Rating = number | string | undefined;

/** How much of each of the five stars is filled, in percent. */
export const starFills = (rating: Rating) =>
  [0, 1, 2, 3, 4].map((before) =>
    Math.round(Math.min(Math.max((Number(rating) || 0) - before, 0), 1) * 100),
  );

type Props = {
  rating: Rating;
  /** The side of a star, before scaling. */
  size?: number;
  /** Added to each star's box. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The stars are holes in white squares, so they belong on a white ground. */
export const ReviewRating = ({ rating, size = 9, containerStyle }: Props) => {
  const side = Math.round(moderateScale(size));
  const spoken = Math.round((Number(rating) || 0) * 10) / 10;
  return (
    <View
      accessible
      role="img"
      aria-label={formatString(translations.out_of_five_stars, spoken)}
      style={styles.row}
    >
      {starFills(rating).map((fill, index) => (
        <View
          key={index}
          needsOffscreenAlphaCompositing
          renderToHardwareTextureAndroid
          style={[{ width: side, height: side }, containerStyle]}
        >
          <View style={styles.ground}>
            <View style={[styles.fill, { width: `${fill}%` }]} />
          </View>
          <TransparentStar width={side} style={styles.hole} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2 },
  // Kept off the edge, where it would show as a hairline around the white square.
  ground: { flex: 1, margin: 1, backgroundColor: Colors.QUARTS },
  fill: { height: '100%', backgroundColor: Colors.MOON_YELLOW_1 },
  hole: { position: 'absolute', width: '100%', height: '100%' },
});
