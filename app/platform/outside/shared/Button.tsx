import { Pressable, Text } from 'react-native';

import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../../shared/look';

type ButtonProps = { text: string; onPress: () => void; disabled?: boolean; outlined?: boolean };

export const Button = ({ text, onPress, disabled = false, outlined = false }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      outlined ? styles.outlined : styles.filled,
      pressed && (outlined ? styles.outlinedPressed : styles.filledPressed),
      disabled && !outlined && styles.filledDisabled,
    ]}
  >
    <Text style={[styles.text, outlined && styles.outlinedText]}>{text}</Text>
  </Pressable>
);

const styles = ScaledSheet.create({
  button: {
    minHeight: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: '20@ms',
    paddingVertical: '8@ms',
    borderRadius: '24@ms',
  },
  filled: { backgroundColor: look.accent },
  filledPressed: { backgroundColor: look.accentPressed },
  filledDisabled: { backgroundColor: look.disabled },
  outlined: { borderWidth: 1, borderColor: look.line },
  outlinedPressed: { backgroundColor: look.quietGround },
  text: {
    fontFamily: look.semiBold,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    textAlign: 'center',
    color: look.ground,
  },
  outlinedText: { color: look.text },
});
