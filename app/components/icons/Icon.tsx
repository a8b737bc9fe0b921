import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { G, Path, Svg } from '@/platform/drawing/plainSvg';
import { moderateScale } from '@/platform/screen/scaledSizes';

export type IconProps = {
  /** With only one of width and height given, the other follows in proportion. */
  width?: number;
  height?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

type Drawing = {
  /** Path data drawn as lines in the icon's colour. */
  line?: string;
  /** Path data filled with the icon's colour. */
  solid?: string;
  /** Path data drawn as white lines over the solid part. */
  mark?: string;
  viewBox?: string;
  /** Width on the phone the screens are drawn for, when the caller sets none. */
  size?: number;
  /** Colour when the caller sets none. */
  tint?: string;
  lineWidth?: number;
  markWidth?: number;
  mirrored?: boolean;
  /** Drawn last: what needs more than these lines and colours. */
  children?: ReactNode;
};

/** Draws an icon. Screen readers skip it: the control that holds it carries the label. */
export function Icon({
  line,
  solid,
  mark,
  viewBox = '0 0 24 24',
  size = 24,
  tint = Colors.JAGUAR,
  lineWidth = 1.75,
  markWidth = lineWidth,
  mirrored = false,
  children,
  width,
  height,
  color = tint,
  style,
}: IconProps & Drawing) {
  const [, , boxWidth = 24, boxHeight = 24] = viewBox.split(' ').map(Number);
  const proportion = boxHeight / boxWidth;
  const shownWidth =
    width ?? Math.round(height === undefined ? moderateScale(size) : height / proportion);

  return (
    <Svg
      width={shownWidth}
      height={height ?? Math.round(shownWidth * proportion)}
      viewBox={viewBox}
      style={[{ flexShrink: 0 }, style]}
      aria-hidden
    >
      <G
        fill="none"
        stroke={color}
        strokeWidth={lineWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        transform={mirrored ? `translate(${boxWidth} 0) scale(-1 1)` : undefined}
      >
        {/* The solid part keeps its outline, so that it is as large as the lined icon beside it. */}
        {solid && <Path d={solid} fill={color} fillRule="evenodd" />}
        {line && <Path d={line} />}
        {mark && <Path d={mark} stroke={Colors.WHITE} strokeWidth={markWidth} />}
        {children}
      </G>
    </Svg>
  );
}
