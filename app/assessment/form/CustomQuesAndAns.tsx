import { Pressable, StyleSheet, Text } from 'react-native';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { ErrorView } from '@/components/fields/ErrorView';
import { fieldLook } from '@/components/fields/formFieldLook';
import type { TextFieldProps } from '@/components/fields/TextField';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

import { assessmentLook as look } from '../assessmentLook';

type Props = Pick<TextFieldProps, 'keyboard' | 'contentType'> & {
  question: string;
  value: string;
  placeholder: string;
  onChange: (text: string) => void;
  isEditable: boolean;
  handleDisabledClick: () => void;
  errorMessage?: string;
};

/** Stands over a field, with its marked words in bold. */
export const Question = ({ text }: { text: string }) => (
  <Text style={[typography.body, look.label]}>
    <CustomText text={text} textStyles={{ 1: typography.semiBold }} />
  </Text>
);

export const CustomQuesAndAns = ({
  question,
  onChange,
  isEditable,
  handleDisabledClick,
  errorMessage,
  ...input
}: Props) => (
  <>
    <Question text={question} />
    {isEditable ? (
      <CustomTextInput
        {...input}
        onChangeValue={onChange}
        placeholderTextColor={Colors.GREY}
        containerStyle={[look.field, Boolean(errorMessage) && fieldLook.failedBox]}
        textInputStyle={fieldLook.text}
      />
    ) : (
      <Pressable
        role="button"
        aria-label={`${input.placeholder} ${input.value}`}
        onPress={handleDisabledClick}
        style={({ pressed }) => [look.field, styles.readOnly, pressed && look.pressed]}
      >
        <Text numberOfLines={1} style={[fieldLook.text, fieldLook.lockedText]}>
          {input.value}
        </Text>
      </Pressable>
    )}
    {errorMessage ? <ErrorView text={errorMessage} /> : null}
  </>
);

const styles = StyleSheet.create({ readOnly: { justifyContent: 'center' } });
