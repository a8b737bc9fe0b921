import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { look } from '../warrantyLook';

export const TextLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={onPress}
    style={styles.reach}
  >
    <Text style={[look.name, look.underlined]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  reach: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
