import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { CustomTextInputWithIcon } from './CustomTextInputWithIcon';
import { ErrorView } from './ErrorView';
import { fieldLook } from './formFieldLook';

type Props = {
  label: string;
  /** `type` and `inputInfo` come back as they were given, so that one handler serves a whole form. */
  onChangeValue: (type: string, text: string, inputInfo: string) => void;
  type?: string;
  inputInfo?: string;
  value?: string;
  error?: ReactNode;
  placeholder?: string;
  isEditable?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  keyboard?: TextInputProps['keyboardType'];
  /** What the phone may fill in. */
  contentType?: TextInputProps['textContentType'];
  maximumlength?: number;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  /** Drawn before the text. */
  iconSource?: ReactNode;
  /** At most so many lines of the label. */
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  customInputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

export const LabeledInput = ({
  label,
  onChangeValue,
  type = '',
  inputInfo = '',
  value = '',
  error = '',
  placeholder = '',
  isEditable = true,
  autoCapitalize = 'sentences',
  keyboard,
  contentType,
  maximumlength,
  onBlur,
  onSubmitEditing,
  iconSource,
  numberOfLines,
  containerStyle,
  labelStyle,
  customInputContainerStyle,
  inputStyle,
}: Props) => {
  const hasError = Boolean(error);
  return (
    <View style={containerStyle}>
      <Text
        numberOfLines={numberOfLines}
        style={[
          fieldLook.label,
          !isEditable && fieldLook.lockedText,
          labelStyle,
          hasError && fieldLook.failedText,
        ]}
      >
        {label}
      </Text>
      <CustomTextInputWithIcon
        accessibilityLabel={label}
        value={value}
        onChangeValue={(text) => onChangeValue(type, text, inputInfo)}
        placeholder={placeholder}
        placeholderTextColor={Colors.MIST_GREY}
        isEditable={isEditable}
        autoCapitalize={autoCapitalize}
        keyboard={keyboard}
        contentType={contentType}
        maximumlength={maximumlength}
        onLoseFocus={onBlur}
        onSubmitEditing={onSubmitEditing}
        iconSource={iconSource}
        buttonStyle={[
          fieldLook.box,
          !isEditable && fieldLook.lockedBox,
          customInputContainerStyle,
          hasError && fieldLook.failedBox,
        ]}
        focusedStyle={!hasError && fieldLook.focusedBox}
        textInputStyle={[fieldLook.text, !isEditable && fieldLook.lockedText, inputStyle]}
      />
      {hasError && <ErrorView text={error} />}
    </View>
  );
};
