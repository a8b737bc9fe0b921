import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PI, TAU } from '@/core/constants/wearRing';

export const turned = (angle: number) => ({ transform: [{ rotate: `${angle}rad` }] });

type HalfProps = { radius: number; children: ReactNode };

/** The upper half of a disc. */
const HalfCircle = ({ radius, children }: HalfProps) => (
  <View style={[styles.clip, { width: radius * 2, height: radius }]}>
    <View style={[styles.clip, discOf(radius)]}>{children}</View>
  </View>
);

const discOf = (radius: number) => ({
  width: radius * 2,
  height: radius * 2,
  borderRadius: radius,
});

type Props = { theta: number; radius: number; fg: ReactNode; bg: string };

/** Shows the face `fg` from the left end clockwise over `theta`, and the colour `bg` for the rest. */
export const CircularProgress = ({ theta, radius, fg, bg }: Props) => {
  if (theta >= TAU) return <View style={turned(PI)}>{fg}</View>;

  // A window turns over the face, which is turned back so that it stands still.
  // A cover that turned away instead would leave a rim of the face's colour around it.
  const halfTurnUpTo = (end: number) => (
    <View style={[StyleSheet.absoluteFill, turned(end - PI)]}>
      <HalfCircle radius={radius}>
        <View style={turned(TAU - end)}>{fg}</View>
      </HalfCircle>
    </View>
  );
  const ground = [discOf(radius), { backgroundColor: bg }];
  return (
    <View style={ground}>
      {theta > 0 && <HalfCircle radius={radius}>{halfTurnUpTo(Math.min(theta, PI))}</HalfCircle>}
      {/* Rounded to pixels, the first half can reach below the middle. */}
      <View style={[styles.lower, turned(PI)]}>
        <HalfCircle radius={radius}>
          <View style={ground} />
        </HalfCircle>
      </View>
      {/* It lies over the end of the first: edge to edge, a hairline would show between them. */}
      {theta > PI && halfTurnUpTo(theta)}
    </View>
  );
};

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  lower: { position: 'absolute', bottom: 0 },
});
