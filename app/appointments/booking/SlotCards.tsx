import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { translations } from '@/localization/translations';

/** Preferred slots, numbered; each line is one's day and time. */
export const SlotCards = ({ lines }: { lines: readonly string[] }) => (
  <View style={look.group}>
    {lines.map((line, index) => (
      <View key={index} style={look.card}>
        <Text style={typography.strong}>{`${translations.preferred_slot} ${index + 1}`}</Text>
        <Text style={typography.body}>{line}</Text>
      </View>
    ))}
  </View>
);
