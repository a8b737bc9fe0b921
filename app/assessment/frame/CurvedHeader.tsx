import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { CustomHeader } from '@/components/layout/CustomHeader';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

export const CURVE = moderateScale(70);

/** A band over the top fifth of the screen. It runs on into the rounded corner of what follows it. */
export const CurvedHeader = ({
  title,
  hasArrow = false,
}: {
  title: string;
  hasArrow?: boolean;
}) => (
  <View style={styles.frame}>
    {useIsFocused() && <StatusBar barStyle="light-content" />}
    <View style={styles.corner} />
    <GradientSurface colors={[Colors.GRADIENT_LIGHT, Colors.GRADIENT_DARK]} style={styles.band}>
      <CustomHeader title={title} hasArrow={hasArrow} />
    </GradientSurface>
  </View>
);

const styles = ScaledSheet.create({
  frame: { height: '20%', minHeight: '90@vs' },
  band: { flex: 1, overflow: 'hidden', borderBottomLeftRadius: CURVE },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: -CURVE,
    width: CURVE,
    height: CURVE + 1,
    backgroundColor: Colors.GRADIENT_DARK,
  },
});
