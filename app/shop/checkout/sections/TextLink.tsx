import { Pressable, StyleSheet, Text } from 'react-native';

import { shopText } from '../../components/shopText';
import { purchaseLook as look } from '../../summaries/purchaseLook';

type Props = { text: string; label?: string; disabled?: boolean; onPress?: () => void };

export const TextLink = ({ text, label, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.reach, (pressed || disabled) && look.faded]}
  >
    <Text style={[shopText.body, styles.text]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  reach: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
