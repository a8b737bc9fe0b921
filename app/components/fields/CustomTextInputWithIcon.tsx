import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { TextField } from './TextField';
import type { TextFieldProps } from './TextField';

type Props = TextFieldProps & {
  /** Drawn before the field. */
  iconSource?: ReactNode;
  /** Drawn after the field. */
  resultIcon?: ReactNode;
  buttonStyle?: StyleProp<ViewStyle>;
  focusedStyle?: StyleProp<ViewStyle>;
};

export const CustomTextInputWithIcon = ({
  placeholderTextColor = Colors.GRAY_40,
  autoCapitalize = 'sentences',
  iconSource,
  resultIcon,
  buttonStyle,
  focusedStyle = styles.focused,
  ...field
}: Props) => (
  <TextField
    {...field}
    {...{ placeholderTextColor, autoCapitalize }}
    before={iconSource}
    after={resultIcon}
    boxStyle={[styles.box, buttonStyle]}
    focusedStyle={focusedStyle}
  />
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: Colors.LIGHT_BLUE },
  focused: { boxShadow: `0 0 0 3px ${Colors.LIGHT_BLUE_20}` },
});
