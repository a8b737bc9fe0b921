import { Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { shopText } from './shopText';

type Props = { text: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

export const Badge = ({ text, style, textStyle }: Props) => (
  <View style={[styles.badge, style]}>
    <Text style={[shopText.badge, textStyle]}>{text}</Text>
  </View>
);

const styles = ScaledSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Colors.JAGUAR,
  },
});
