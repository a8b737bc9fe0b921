import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { BlurGround } from './BlurGround';

type Props = { blurAmount?: number; children: ReactNode; customStyle?: StyleProp<ViewStyle> };

/** A bar over the bottom of its parent, through which the content behind it shimmers. */
export const CustomBlurView = ({ blurAmount = 10, children, customStyle }: Props) => (
  <View style={[styles.bar, customStyle]}>
    <BlurGround amount={blurAmount} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    zIndex: 10,
    width: '100%',
    overflow: 'hidden',
    elevation: 5,
  },
});
