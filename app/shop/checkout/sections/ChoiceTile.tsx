import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { purchaseLook as look } from '../../summaries/purchaseLook';

type Props = { isSelected: boolean; disabled?: boolean; onPress: () => void; children: ReactNode };

/** One of several addresses or ways to pay. */
export const ChoiceTile = ({ isSelected, disabled = false, onPress, children }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.tile,
      isSelected && styles.selected,
      (pressed || (disabled && !isSelected)) && look.faded,
    ]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: 12,
  },
  selected: { borderColor: Colors.JAGUAR, backgroundColor: Colors.SNOW },
});
