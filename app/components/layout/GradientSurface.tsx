import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type GradientColors = readonly [ColorValue, ColorValue, ...ColorValue[]];
export type GradientPoint = { x: number; y: number };

type Props = {
  colors: GradientColors;
  /** In fractions of the surface; from top to bottom unless given. */
  start?: GradientPoint;
  end?: GradientPoint;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ends of a gradient that runs at an angle in degrees: 0 upwards, 90 to the right. */
export const pointsAtAngle = (angle: number) => {
  const radians = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(radians) / 2, -Math.cos(radians) / 2];
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
};

export const GradientSurface = (props: Props) => <LinearGradient {...props} />;
