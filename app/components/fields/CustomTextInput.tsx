import { Image, Platform, StyleSheet } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextInputProps, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { TextField } from './TextField';
import type { TextFieldProps } from './TextField';

type Props = TextFieldProps & {
  returnKeyType?: TextInputProps['returnKeyType'];
  returnKeyLabel?: string;
  isMultiLine?: boolean;
  iconSource?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
};

export const CustomTextInput = ({
  placeholderTextColor = Colors.LINK_WATER,
  autoCapitalize = 'none',
  returnKeyType = 'done',
  returnKeyLabel = 'done',
  isMultiLine = false,
  iconSource,
  containerStyle,
  ...field
}: Props) => (
  <TextField
    {...field}
    {...{ placeholderTextColor, autoCapitalize, returnKeyType, returnKeyLabel }}
    multiline={isMultiLine}
    // An iPhone's key says "Done" in several lines, too.
    submitBehavior={isMultiLine && Platform.OS === 'ios' ? 'blurAndSubmit' : undefined}
    before={iconSource && <Image source={iconSource} resizeMode="center" style={styles.icon} />}
    boxStyle={[styles.box, containerStyle]}
    focusedStyle={styles.focused}
  />
);

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: Colors.TRANSPARENT,
    boxShadow: '0 3px 6px rgba(128, 128, 128, 0.3)',
  },
  focused: { borderColor: Colors.LIGHT_BLUE },
  icon: { width: 30, height: 30 },
});
