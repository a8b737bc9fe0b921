import { Dimensions, Image, Platform, StyleSheet, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';

/** Covers what was drawn before it, so that nothing is pressed meanwhile. A header with a `zIndex` stays above. */
export const CustomLoader = () => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={translations.loading}
    accessibilityLiveRegion="polite"
    style={styles.layer}
  >
    <View style={styles.circle}>
      <Image source={global_images.app_loader} style={styles.picture} />
    </View>
  </View>
);

const window = Dimensions.get('window');
const width = Platform.OS === 'web' ? Math.min(window.width, COLUMN_WIDTH) : window.width;
const diameter = width * 0.35;

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width,
    height: window.height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: diameter,
    height: diameter,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: diameter / 2,
    // On a white page the white disc would look like a hole in the text under it.
    boxShadow: '0 4px 24px rgba(21, 35, 72, 0.16)',
  },
  // The picture's own edge is cut off by the circle.
  picture: { width: diameter * 1.2, height: diameter * 1.2 },
});
