import { Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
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
  text: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: Colors.NAVY_BLUE_2,
  },
});
