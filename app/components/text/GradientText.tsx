import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { GradientSurface } from '../layout/GradientSurface';
import type { GradientColors, GradientPoint } from '../layout/GradientSurface';
import { gradientTextFrame, gradientTextStyle } from './gradientTextStyle';

export type GradientTextProps = {
  text: string;
  colors?: GradientColors;
  /** In fractions of the text's box; from left to right unless given. */
  start?: GradientPoint;
  end?: GradientPoint;
  textStyle?: StyleProp<TextStyle>;
};

/** A text whose letters are filled with a gradient. */
export const GradientText = ({
  text,
  colors = [Colors.BRIGHT_TURQUOISE, Colors.PACIFIC_BLUE],
  start = { x: 0, y: 0 },
  end = { x: 1, y: 0 },
  textStyle,
}: GradientTextProps) => {
  const letters = (
    <Text aria-hidden style={[gradientTextStyle, textStyle]}>
      {text}
    </Text>
  );
  return (
    <MaskedView maskElement={letters} style={gradientTextFrame}>
      <GradientSurface colors={colors} start={start} end={end}>
        {/* Gives the gradient its size and screen readers the words: Android's skip what has no opacity. */}
        <Text style={[gradientTextStyle, textStyle, styles.unseen]}>{text}</Text>
      </GradientSurface>
    </MaskedView>
  );
};

const styles = StyleSheet.create({
  unseen: { color: Colors.TRANSPARENT },
});
