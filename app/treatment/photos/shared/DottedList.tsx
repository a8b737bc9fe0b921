import { StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';

export const DottedList = ({ lines }: { lines: readonly string[] }) => (
  <View role="list" style={styles.list}>
    {lines.map((line, index) => (
      <View key={index} role="listitem" style={styles.row}>
        <Text aria-hidden style={typography.body}>
          •
        </Text>
        <Text style={[typography.body, styles.line]}>{line}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 12, paddingLeft: 4 },
  line: { flex: 1 },
});
