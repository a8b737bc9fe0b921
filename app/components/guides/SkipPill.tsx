import { Text, TouchableOpacity } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

/** Stands under a `TipBubble`, on the guide's veil. */
export const SkipPill = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.reach}>
    <Text style={styles.pill}>{translations.skip_capital}</Text>
  </TouchableOpacity>
);

const styles = ScaledSheet.create({
  reach: { minHeight: 44, justifyContent: 'center' },
  pill: {
    ...typography.smallStrong,
    color: Colors.NAVY_BLUE,
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: Colors.PALE_BLUE,
  },
});
