import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';

import { purchaseLook } from '../summaries/purchaseLook';

type Props = { label?: string; isSelected: boolean; disabled?: boolean; onPress?: () => void };

export const SelectCircle = ({ label, isSelected, disabled = false, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-label={label}
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.reach, pressed && purchaseLook.faded]}
  >
    <View style={[styles.circle, isSelected && styles.selected, disabled && styles.disabled]}>
      {isSelected && (
        <Image
          aria-hidden
          source={global_images.check_mark}
          tintColor={Colors.WHITE}
          resizeMode="contain"
          style={styles.mark}
        />
      )}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  reach: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.GRAY_58,
    borderRadius: 11,
  },
  selected: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.LIGHT_BLUE },
  disabled: { borderColor: Colors.GRAY_80, backgroundColor: Colors.GRAY_80 },
  mark: { width: 12, height: 12 },
});
