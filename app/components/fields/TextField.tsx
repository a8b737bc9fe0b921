import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { ColorValue, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';
import type { TextInputRef } from '@/platform/input/TextInput';

export type TextFieldProps = {
  value?: string;
  onChangeValue?: (text: string) => void;
  placeholder?: string;
  placeholderTextColor?: ColorValue;
  onTap?: () => void;
  onLoseFocus?: () => void;
  onSubmitEditing?: () => void;
  isEditable?: boolean;
  keyboard?: TextInputProps['keyboardType'];
  maximumlength?: number;
  autoCorrectText?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** Tells the phone what to offer; "password" also hides what is typed. */
  contentType?: TextInputProps['textContentType'];
  textInputStyle?: StyleProp<TextStyle>;
  /** What screen readers call the field; the placeholder unless given. */
  accessibilityLabel?: string;
};

/** What Android and browsers call the same kinds. */
const autoCompletes: Partial<
  Record<NonNullable<TextInputProps['textContentType']>, TextInputProps['autoComplete']>
> = {
  emailAddress: 'email',
  familyName: 'family-name',
  givenName: 'given-name',
  telephoneNumber: 'tel-national',
};

type Props = TextFieldProps &
  Pick<TextInputProps, 'returnKeyType' | 'returnKeyLabel' | 'multiline' | 'submitBehavior'> & {
    before?: ReactNode;
    after?: ReactNode;
    boxStyle: StyleProp<ViewStyle>;
    focusedStyle: StyleProp<ViewStyle>;
  };

/**
 * Gives what runs the handler once all that has happened is drawn. A busy phone tells of a last letter and of what ends
 * the typing in one go, and the owner would judge the text without that letter.
 */
const useOnceDrawn = (handler?: () => void) => {
  const [calls, setCalls] = useState(0);
  const handled = useRef(0);
  const handle = useEffectEvent(() => handler?.());
  useEffect(() => {
    if (handled.current === calls) return;
    handled.current = calls;
    handle();
  }, [calls]);
  return () => setCalls((current) => current + 1);
};

/** What the app's two text fields share; a tap anywhere in the box begins typing. */
export const TextField = ({
  value = '',
  onChangeValue,
  placeholder = '',
  onTap,
  onLoseFocus,
  onSubmitEditing,
  isEditable = true,
  keyboard = 'default',
  maximumlength = 50,
  autoCorrectText = false,
  contentType = 'none',
  textInputStyle,
  accessibilityLabel = placeholder,
  before,
  after,
  boxStyle,
  focusedStyle,
  ...input
}: Props) => {
  const field = useRef<TextInputRef>(null);
  const [isFocused, setIsFocused] = useState(false);
  const submit = useOnceDrawn(onSubmitEditing);
  const leave = useOnceDrawn(onLoseFocus);

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[styles.box, boxStyle, isFocused && focusedStyle]}
    >
      {before}
      <TextInput
        {...input}
        ref={field}
        accessibilityLabel={accessibilityLabel}
        value={value}
        onChangeText={onChangeValue}
        placeholder={placeholder}
        onFocus={() => {
          setIsFocused(true);
          onTap?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          leave();
        }}
        onSubmitEditing={submit}
        editable={isEditable}
        keyboardType={keyboard}
        // Android cuts off what is longer already, and an iPhone then lets nobody shorten it.
        maxLength={Math.max(maximumlength, value.length)}
        autoCorrect={autoCorrectText}
        textContentType={contentType}
        autoComplete={autoCompletes[contentType]}
        secureTextEntry={contentType === 'password'}
        underlineColorAndroid="transparent"
        style={[styles.text, textInputStyle]}
      />
      {after}
    </Pressable>
  );
};

const styles = ScaledSheet.create({
  box: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    borderRadius: 5,
    backgroundColor: Colors.WHITE,
    cursor: 'auto',
  },
  text: {
    flex: 1,
    minWidth: 0,
    minHeight: 30,
    padding: 0,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    // Browsers draw their own outline whatever its width.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: Colors.BLACK,
  },
});
