import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GradientSurface, pointsAtAngle } from '@/components/layout/GradientSurface';
import type { GradientColors } from '@/components/layout/GradientSurface';

type Props = {
  colors: GradientColors;
  angle?: number;
  picture: ImageSourcePropType;
  pictureStyle: Pick<ViewStyle, 'aspectRatio'>;
  sheet: ImageSourcePropType;
  /** The sheet grows beyond it where its texts need more. */
  sheetHeight: `${number}%`;
  children: ReactNode;
};

/** A picture on a gradient, whose foot stands behind a sheet with texts. */
export const Scene = ({
  colors,
  angle = 180,
  picture,
  pictureStyle,
  sheet,
  sheetHeight,
  children,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <GradientSurface colors={colors} {...pointsAtAngle(angle)} style={styles.scene}>
      <View style={[styles.stage, { marginTop: top + 32 }]}>
        <View style={[styles.frame, pictureStyle]}>
          <Image aria-hidden source={picture} resizeMode="contain" style={styles.filling} />
        </View>
      </View>
      <View style={{ minHeight: sheetHeight }}>
        <Image aria-hidden source={sheet} resizeMode="stretch" style={styles.filling} />
        <View style={[styles.texts, { paddingBottom: bottom + 16 }]}>{children}</View>
      </View>
    </GradientSurface>
  );
};

const styles = StyleSheet.create({
  scene: { flex: 1 },
  // The sheet's upper edge is a wave: the picture reaches below its lowest point.
  stage: { flex: 1, marginBottom: -56 },
  // Out of the flow: in a browser the picture would make a slide higher than a small screen.
  frame: { position: 'absolute', bottom: 0, width: '100%', maxHeight: '100%' },
  filling: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { gap: 12, paddingTop: 72, paddingHorizontal: 20 },
});
