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

export const GradientSurface = (props: Props) => <LinearGradient {...props} />;
