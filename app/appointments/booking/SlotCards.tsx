import { Text, View } from 'react-native';

import { look } from '@/components/text/visitLook';
import { translations } from '@/localization/translations';

/** Preferred slots, numbered; each line is one's day and time. */
export const SlotCards = ({ lines }: { lines: readonly string[] }) => (
  <View style={look.group}>
    {lines.map((line, index) => (
      <View key={index} style={look.card}>
        <Text style={look.strong}>{`${translations.preferred_slot} ${index + 1}`}</Text>
        <Text style={look.body}>{line}</Text>
      </View>
    ))}
  </View>
);
