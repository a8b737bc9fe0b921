import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PI, TAU } from '@/core/constants/wearRing';

export const turned = (angle: number) => ({ transform: [{ rotate: `${angle}rad` }] });

type HalfProps = { radius: number; color?: string; children?: ReactNode };

/** The upper half of a disc. */
const HalfCircle = ({ radius, color, children }: HalfProps) => {
  const disc = { width: radius * 2, height: radius * 2, borderRadius: radius };
  return (
    <View style={[styles.clip, { width: radius * 2, height: radius }]}>
      <View style={[styles.clip, disc, { backgroundColor: color }]}>{children}</View>
    </View>
  );
};

type Props = { theta: number; radius: number; fg: ReactNode; bg: string };

/** Shows the face `fg` from the left end clockwise over `theta`, and the colour `bg` for the rest. */
export const CircularProgress = ({ theta, radius, fg, bg }: Props) => {
  // In one piece: between two turned halves a hairline would show.
  if (theta >= TAU) return <View style={turned(PI)}>{fg}</View>;

  // Each half shows its part of the face under a cover that turns away.
  const half = (angle: number, faceTurn: number) => (
    <HalfCircle radius={radius} color={bg}>
      {angle > 0 && <View style={[StyleSheet.absoluteFill, turned(faceTurn)]}>{fg}</View>}
      {angle > 0 && angle < PI && (
        <View style={[StyleSheet.absoluteFill, turned(angle)]}>
          <View style={[styles.cover, { backgroundColor: bg }]} />
        </View>
      )}
    </HalfCircle>
  );
  return (
    <>
      {half(theta, PI)}
      <View style={turned(PI)}>{half(theta - PI, 0)}</View>
    </>
  );
};

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Larger than the disc, so that no rim of the face shows around it.
  cover: { position: 'absolute', top: -2, right: -2, bottom: '50%', left: -2 },
});
