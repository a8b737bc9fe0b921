import { StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

export const Passage = ({ heading, text }: { heading: TextKey; text: TextKey }) => (
  <View style={styles.passage}>
    <Text role="heading" style={typography.section}>
      {translations[heading]}
    </Text>
    <Text style={typography.note}>{translations[text]}</Text>
  </View>
);

const styles = StyleSheet.create({ passage: { gap: 8 } });
