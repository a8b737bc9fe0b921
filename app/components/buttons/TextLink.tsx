import { Pressable, Text } from 'react-native';

import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { font } from '../text/font';

type Props = { text: string; label?: string; disabled?: boolean; onPress?: () => void };

/** An underlined word at the end of a row. */
export const TextLink = ({ text, label, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.reach, (pressed || disabled) && styles.faded]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = ScaledSheet.create({
  reach: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  text: { ...font.medium(14), textDecorationLine: 'underline' },
  faded: { opacity: 0.5 },
});
