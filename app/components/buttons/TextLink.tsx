import { Pressable, Text } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

type Props = {
  text: string;
  label?: string;
  /** Blue, in place of underlined. */
  isAccented?: boolean;
  disabled?: boolean;
  onPress?: () => void;
};

/** A word to press, at the end of a row. */
export const TextLink = ({ text, label, isAccented, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.reach, (pressed || disabled) && styles.faded]}
  >
    <Text style={isAccented ? styles.accented : styles.text}>{text}</Text>
  </Pressable>
);

const styles = ScaledSheet.create({
  reach: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  text: { ...typography.smallStrong, textDecorationLine: 'underline' },
  accented: { ...typography.smallStrong, color: Colors.CERULEAN },
  faded: { opacity: 0.5 },
});
