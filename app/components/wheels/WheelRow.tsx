import { memo, useMemo } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The wheels stand side by side: a year that grew further would be cut to its first digits. */
export const MAX_FONT_GROWTH = 1.4;
/** Between two rows of the drum. */
export const rowAngle = Math.PI / 10;

// A row is seen from five rows before its turn to five after.
const places = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5];
// The neighbours can be pressed, so they fade no further than they can be read.
const opacities = [0, 0, 0, 0.66, 0.7, 1, 0.7, 0.66, 0, 0, 0];
const flatness = places.map((place) => Math.max(0.01, Math.cos(place * rowAngle)));

type Props = {
  row: number;
  label: string;
  position: Animated.Value;
  height: number;
  textSize: number;
  /** Size of the items that are not selected, as a share of the selected one's. */
  smallest: number;
};

export const WheelRow = memo(({ row, label, position, height, textSize, smallest }: Props) => {
  const place = useMemo(() => {
    const inputRange = places.map((step) => row + step);
    const from = (outputRange: number[]) =>
      position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    const sizes = places.map((step) => (step === 0 ? 1 : smallest));
    return {
      opacity: from(opacities),
      transform: [
        {
          translateY: from(places.map((step) => (-Math.sin(step * rowAngle) * height) / rowAngle)),
        },
        { scaleX: from(sizes) },
        { scaleY: from(sizes.map((size, index) => size * (flatness[index] ?? 1))) },
      ],
    };
  }, [height, position, row, smallest]);

  return (
    <Animated.View style={[styles.row, { height, marginTop: -height / 2 }, place]}>
      <Animated.Text
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_GROWTH}
        style={[styles.label, { fontSize: textSize }]}
      >
        {label}
      </Animated.Text>
    </Animated.View>
  );
});
WheelRow.displayName = 'WheelRow';

const styles = ScaledSheet.create({
  row: {
    ...StyleSheet.absoluteFill,
    top: '50%',
    bottom: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: { fontFamily: fonts.PRIMARY_FONT_REGULAR, textAlign: 'center', color: Colors.JAGUAR },
});
