import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

import { photoLook } from '../shared/photoLook';

type Props = {
  label: string;
  icon: ComponentType<IconProps>;
  onPress: () => void;
  disabled: boolean;
};

export const RoundButton = ({ label, icon: Icon, onPress, disabled }: Props) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, (pressed || disabled) && photoLook.pressed]}
  >
    <View style={styles.disc}>
      <Icon color={Colors.WHITE} width={24} />
    </View>
    <Text style={[typography.small, typography.onDark, typography.centred]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { minWidth: 80, flexShrink: 1, alignItems: 'center', gap: 8 },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: Colors.JAGUAR,
  },
});
