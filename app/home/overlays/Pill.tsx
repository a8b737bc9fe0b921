import { Text, View } from 'react-native';

import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** Says what kind of news a pop-up brings. */
export const Pill = ({ text }: { text: string }) => (
  <View style={styles.pill}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = ScaledSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.PATTENS_BLUE_2,
  },
  text: font.semiBold(12, Colors.NAVY_BLUE_2),
});
