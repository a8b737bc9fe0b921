import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { TextInput } from '@/platform/input/TextInput';
import type { TextInputRef } from '@/platform/input/TextInput';

import { enterCharacters } from './codeEntry';
import { CODE_LENGTH } from './oneTimePasswords';

/** Some keyboards report one press of their backspace twice. */
const SAME_PRESS = 100;
/** On a busy phone, what is typed can reach the field before it was emptied again. */
const SAME_BURST = 500;

const places = Array.from({ length: CODE_LENGTH }, (_, place) => place);

type Props = {
  code: string;
  hasError: boolean;
  /** A change, whatever it is, also makes an error out of date. */
  onChange: (code: string) => void;
  /** Enter was pressed. */
  onSubmit?: () => void;
};

/**
 * A box for every digit. An invisible field over them takes what comes in and keeps none of it, so
 * that a code can be typed, pasted over another one, or filled in from the message.
 */
export const CodeField = ({ code, hasError, onChange, onSubmit }: Props) => {
  const field = useRef<TextInputRef>(null);
  const lastKeyAt = useRef(0);
  const lastText = useRef({ text: '', at: 0 });
  const [isFocused, setIsFocused] = useState(false);
  // A busy phone tells of several keys in one go, before the code is drawn anew.
  const latest = useRef(code);
  useLayoutEffect(() => {
    latest.current = code;
  }, [code]);
  const isTyping = isFocused || (code.length > 0 && code.length < CODE_LENGTH);

  const change = (next: string) => {
    latest.current = next;
    onChange(next);
  };

  const receive = (text: string) => {
    const { text: before, at } = lastText.current;
    const now = performance.now();
    lastText.current = { text, at: now };
    const isLonger = text.length > before.length && text.startsWith(before);
    const isWhole = text.length === CODE_LENGTH;
    const entered =
      isLonger && !isWhole && now - at < SAME_BURST ? text.slice(before.length) : text;
    const current = latest.current;
    const next = enterCharacters(hasError && current === code ? '' : current, entered);
    if (next !== current) change(next);
    // A phone's keyboard makes way for the button. In the browser Enter is still to come.
    if (next.length === CODE_LENGTH && Platform.OS !== 'web') field.current?.blur();
  };

  const deleteLast = () => change(latest.current.slice(0, -1));

  const pressKey = (key: string) => {
    const now = performance.now();
    const isSamePress = now - lastKeyAt.current <= SAME_PRESS;
    lastKeyAt.current = now;
    if (key === 'Backspace' && !isSamePress) deleteLast();
  };

  // In Android's browsers a keyboard's backspace tells nothing where there is nothing to delete.
  const deletable = Platform.OS === 'web' && code !== '' ? '\u200B' : '';

  return (
    <View style={styles.row}>
      {places.map((place) => (
        <View
          key={place}
          style={[
            styles.box,
            isTyping && place === Math.max(0, code.length - 1) && styles.current,
            hasError && styles.failed,
          ]}
        >
          <Text style={[typography.heading, hasError && styles.failedDigit]}>{code[place]}</Text>
        </View>
      ))}
      <TextInput
        ref={field}
        accessibilityLabel={translations.enter_your_otp}
        accessibilityValue={{ text: code }}
        value={deletable}
        onChangeText={(text) =>
          deletable && !text ? deleteLast() : receive(text.replace(deletable, ''))
        }
        onKeyPress={(event) => {
          const { key } = event.nativeEvent;
          if (Platform.OS !== 'web') return pressKey(key);
          if (key !== 'Backspace') return;
          // By itself it deletes nothing once an arrow key has moved the cursor.
          event.preventDefault();
          deleteLast();
        }}
        onFocus={() => {
          setIsFocused(true);
          if (hasError) change('');
        }}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={onSubmit}
        blurOnSubmit={false}
        autoFocus
        autoComplete="one-time-code"
        keyboardType="number-pad"
        // Where there is none, Android doesn't offer to paste.
        caretHidden={Platform.OS !== 'android'}
        cursorColor={Colors.TRANSPARENT}
        style={[styles.field, neverPainted]}
      />
    </View>
  );
};

// A browser gives a field that it has filled in a ground, which would hide the digits: this one waits for it.
const neverPainted: object =
  Platform.OS === 'web'
    ? { transitionProperty: 'background-color', transitionDelay: '1000000s' }
    : {};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  box: {
    flex: 1,
    maxWidth: 60,
    height: '56@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  current: { borderWidth: 2, borderColor: Colors.LIGHT_BLUE },
  failed: { borderColor: Colors.ALIZARIN },
  failedDigit: { color: Colors.ALIZARIN },
  // Browsers zoom in on a field whose letters are smaller than this.
  field: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    fontSize: 16,
    color: Colors.TRANSPARENT,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
