import { Image, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import type { WarrantyDevice } from '@/core/records/Warranty';

type Props = { device: WarrantyDevice; style: StyleProp<ViewStyle> };

/** A grey square until the picture has come, and for a device without one. */
export const DevicePicture = ({ device: { product }, style }: Props) => (
  <View aria-hidden style={[styles.square, style]}>
    {product.tileImageUrl ? (
      <Image source={{ uri: product.tileImageUrl }} style={StyleSheet.absoluteFill} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  square: { aspectRatio: 1, overflow: 'hidden', backgroundColor: Colors.GRAY_94 },
});
