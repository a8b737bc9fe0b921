import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

type Props = { count: number; color: string; style?: StyleProp<ViewStyle> };

export const CountBadge = ({ count, color, style }: Props) => (
  <View style={[styles.badge, { backgroundColor: color }, style]}>
    <Text maxFontSizeMultiplier={1.3} style={styles.count}>
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 10,
  },
  count: { ...typography.captionStrong, color: Colors.WHITE },
});
