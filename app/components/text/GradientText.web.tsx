import { Text } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import type { GradientTextProps } from './GradientText';
import { gradientTextFrame, gradientTextStyle } from './gradientTextStyle';

/** The browser cuts a ground to the shape of the letters by itself. */
export const GradientText = ({
  text,
  colors = [Colors.BRIGHT_TURQUOISE, Colors.PACIFIC_BLUE],
  start = { x: 0, y: 0 },
  end = { x: 1, y: 0 },
  textStyle,
}: GradientTextProps) => {
  const angle = 90 + (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI;
  const letters: object = {
    backgroundImage: `linear-gradient(${angle}deg, ${colors.map(String).join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  };
  return <Text style={[gradientTextStyle, gradientTextFrame, textStyle, letters]}>{text}</Text>;
};
