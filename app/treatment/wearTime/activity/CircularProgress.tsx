import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PI, TAU } from '@/core/constants/wearRing';

export const turned = (angle: number) => ({ transform: [{ rotate: `${angle}rad` }] });

type HalfProps = { radius: number; color?: string; children?: ReactNode };

/** The upper half of a disc. */
export const HalfCircle = ({ radius, color, children }: HalfProps) => {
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

  // In each half a window turns in over the face, which is turned back so that it stands still.
  // A cover that turned away instead would leave a rim of the face's colour around it.
  const half = (angle: number, faceTurn: number) => {
    const windowTurn = Math.min(angle, PI) - PI;
    return (
      <HalfCircle radius={radius} color={bg}>
        {angle > 0 && (
          <View style={[StyleSheet.absoluteFill, turned(windowTurn)]}>
            <HalfCircle radius={radius}>
              <View style={turned(faceTurn - windowTurn)}>{fg}</View>
            </HalfCircle>
          </View>
        )}
      </HalfCircle>
    );
  };
  return (
    <>
      {half(theta, PI)}
      <View style={turned(PI)}>{half(theta - PI, 0)}</View>
    </>
  );
};

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
