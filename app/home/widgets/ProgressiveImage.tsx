import { Image, StyleSheet, View } from 'react-native';
import type { ImageProps, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

type Props = Pick<ImageProps, 'source' | 'width' | 'height' | 'resizeMode' | 'resizeMethod'> & {
  style?: StyleProp<ViewStyle>;
};

/** A tinted box that keeps its shape until its picture has come. */
export const ProgressiveImage = ({
  style,
  width,
  height,
  resizeMode = 'cover',
  resizeMethod = 'auto',
  source,
}: Props) => (
  <View aria-hidden style={[styles.box, { width, height }, style]}>
    <Image
      source={source}
      resizeMode={resizeMode}
      resizeMethod={resizeMethod}
      style={styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Colors.PATTENS_BLUE_2 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
