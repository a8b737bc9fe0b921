import { useLayoutEffect, useState } from 'react';
import type { Ref } from 'react';
import { Platform, TextInput as PhoneInput } from 'react-native';
import type { TextInputInstance, TextInputProps } from 'react-native';

export type TextInputRef = TextInputInstance;

/** On phones: the field being typed in. */
export const focusedField = () => PhoneInput.State.currentlyFocusedInput();

/** On its usual one, an iPhone in Arabic has no other digits than those of that language. */
const NUMBER_PAD = Platform.OS === 'ios' ? 'ascii-capable-number-pad' : 'number-pad';

/**
 * A text field that may stand in a modal. There its owner's new `value` comes one drawing late, and a
 * phone's field that is drawn with the old one puts that back and loses the cursor. So for that one
 * drawing this shows what was typed.
 */
export const TextInput = ({
  value,
  onChangeText,
  keyboardType,
  ...props
}: TextInputProps & { ref?: Ref<TextInputRef> }) => {
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- drawn together with the modal's new content
    if (typed !== undefined) setTyped(undefined);
  }, [typed]);

  const text = value === undefined ? undefined : (typed ?? value);
  const label = props['aria-label'] ?? props.accessibilityLabel;
  // TalkBack reads out a label in place of what stands in the field, but a placeholder beside it.
  const isNamedBeside = Platform.OS === 'android' && Boolean(text && label);

  return (
    <PhoneInput
      {...props}
      {...(isNamedBeside && {
        'aria-label': undefined,
        accessibilityLabel: undefined,
        placeholder: label,
        // A field that is emptied would show it until it is drawn anew.
        placeholderTextColor: 'transparent',
      })}
      keyboardType={keyboardType === 'number-pad' ? NUMBER_PAD : keyboardType}
      value={text}
      onChangeText={(changed) => {
        setTyped(changed);
        onChangeText?.(changed);
      }}
    />
  );
};
