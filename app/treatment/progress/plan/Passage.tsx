import { StyleSheet, Text, View } from 'react-native';

import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import { progressLook } from '../progressLook';

export const Passage = ({ heading, text }: { heading: TextKey; text: TextKey }) => (
  <View style={styles.passage}>
    <Text role="heading" style={progressLook.section}>
      {translations[heading]}
    </Text>
    <Text style={progressLook.text}>{translations[text]}</Text>
  </View>
);

const styles = StyleSheet.create({ passage: { gap: 8 } });
