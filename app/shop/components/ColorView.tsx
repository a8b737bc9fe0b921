import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { getColorLabel } from '@/core/shop/shopMappers';
import { capitalizeWords } from '@/localization/formatters';
import { moderateScale } from '@/platform/screen/scaledSizes';

type Props = {
  /** A colour code; of a two-tone product two of them joined by "_". */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** The height of a two-tone swatch's halves. */
  semiCircleHeight?: number;
};

const DOT = 16;

/** The swatch of a product's colour. */
export const ColorView = ({ color = '', containerStyle, semiCircleHeight = 0 }: Props) => {
  const tones = color.split('_');
  const size = moderateScale(tones.length > 1 ? (semiCircleHeight || DOT) + 2 : DOT);
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size },
        color.includes(Colors.WHITE) && styles.edge,
        containerStyle,
      ]}
    >
      {tones.map((tone, index) => (
        <View key={index} style={[styles.tone, { backgroundColor: tone || undefined }]} />
      ))}
    </View>
  );
};

type LineProps = Props & { colorLabel: string; textStyle?: StyleProp<TextStyle> };

/** The swatch with the colour's name. */
export const ColorLine = ({ colorLabel, textStyle, ...swatch }: LineProps) => (
  <View style={styles.line}>
    <ColorView {...swatch} />
    <Text style={[typography.caption, textStyle]}>
      {capitalizeWords(getColorLabel(colorLabel))}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  circle: { flexDirection: 'row', overflow: 'hidden', borderRadius: 999 },
  edge: { borderWidth: 1, borderColor: Colors.HAWKES_GRAY },
  tone: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
