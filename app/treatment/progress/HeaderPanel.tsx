import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const SKY = [Colors.ALICE_BLUE_7, `${Colors.LIGHT_BLUE}40`] as const;

/** The shaded top of a page, with the way back. */
export const HeaderPanel = ({ children, onLayout }: Pick<ViewProps, 'children' | 'onLayout'>) => (
  <View onLayout={onLayout} style={styles.panel}>
    <GradientSurface
      colors={SKY}
      start={{ x: 0.6, y: 1 }}
      end={{ x: 0.75, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
    <View style={[styles.ring, styles.outer]} />
    <View style={[styles.ring, styles.inner]} />
    <HeaderWithBackIcon customStyle={styles.back} />
    {children}
  </View>
);

const styles = ScaledSheet.create({
  panel: { overflow: 'hidden', backgroundColor: Colors.ALICE_BLUE_7 },
  back: { height: '80@mvs' },
  ring: { position: 'absolute', borderRadius: 150, backgroundColor: Colors.WHITE, opacity: 0.25 },
  outer: { top: -150, right: -110, width: 300, height: 300 },
  inner: { top: -95, right: -55, width: 190, height: 190 },
});
