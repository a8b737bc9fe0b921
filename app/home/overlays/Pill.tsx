import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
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
  text: { ...typography.captionStrong, color: Colors.NAVY_BLUE_2 },
});
