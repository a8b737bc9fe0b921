import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  isSelected?: boolean;
  handleOnPress?: () => void;
  /** It does not dim itself. */
  isButtonDisabled?: boolean;
  radioButtonColor?: ColorValue;
  activeOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
  radioButtonStyle?: StyleProp<ViewStyle>;
  /** The label. */
  children?: ReactNode;
};

export const RadioButton = ({
  isSelected = false,
  handleOnPress,
  isButtonDisabled = false,
  radioButtonColor = Colors.LIGHT_BLUE,
  activeOpacity = 0.8,
  containerStyle,
  radioButtonStyle,
  children,
}: Props) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    disabled={isButtonDisabled}
    onPress={() => handleOnPress?.()}
    style={({ pressed }) => [styles.row, containerStyle, pressed && { opacity: activeOpacity }]}
  >
    <View style={[styles.ring, radioButtonStyle, isSelected && { borderColor: radioButtonColor }]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: radioButtonColor }]} />}
    </View>
    {children}
  </Pressable>
);

const styles = ScaledSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    width: '20@ms',
    height: '20@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GRAY_76,
    borderRadius: 999,
  },
  dot: { width: '55%', height: '55%', borderRadius: 999 },
});
