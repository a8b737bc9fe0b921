import { useImperativeHandle, useRef, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { Text, View } from 'react-native';
import type { ScrollViewInstance, StyleProp, TextStyle, ViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { TextField } from '@/components/fields/TextField';
import { HelpBubble } from '@/components/guides/HelpBubble';
import { WarningRed } from '@/components/icons/WarningRed';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { shopText } from './shopText';

export type CouponField = {
  /**
   * For the button that goes on: applies a code that still stands in the field, and brings it into sight. Gives
   * whether there was one. The same code holds nobody up again, although it comes back where nobody judged it.
   */
  applyFirst: (page: ScrollViewInstance | null) => boolean;
};

type Props = {
  ref?: Ref<CouponField>;
  /** Receives the code as it was typed. Where it gives false, the code comes back for another try. */
  onApplyCoupon: (code: string) => unknown;
  isLoading: boolean;
  messageText?: string;
  icon?: ReactNode;
  messageStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Nothing can be typed, and what was typed before cannot be applied. */
  disabled?: boolean;
};

export const CouponInput = ({
  ref,
  onApplyCoupon,
  isLoading,
  messageText = '',
  icon = <WarningRed />,
  messageStyle,
  textStyle,
  disabled = false,
}: Props) => {
  const [code, setCode] = useState('');
  const [hasHeldUp, setHasHeldUp] = useState(false);
  const frame = useRef<ViewInstance>(null);
  const canApply = code !== '' && !disabled && !isLoading;
  const apply = () => {
    if (!canApply) return;
    setCode('');
    void Promise.resolve(onApplyCoupon(code)).then((isJudged) => {
      if (isJudged === false) setCode((typed) => typed || code);
    });
  };
  const changeCode = (text: string) => {
    setCode(text);
    setHasHeldUp(false);
  };

  useImperativeHandle(ref, () => ({
    applyFirst: (page) => {
      if (!canApply || !code.trim() || hasHeldUp) return false;
      setHasHeldUp(true);
      apply();
      const content = page?.getInnerViewRef();
      if (content)
        frame.current?.measureLayout(content, (_, y) => page?.scrollTo({ y, animated: false }));
      return true;
    },
  }));

  return (
    <View ref={frame} collapsable={false} style={styles.frame}>
      <View style={styles.title}>
        <Text style={[typography.smallStrong, textStyle]}>{translations.promo_code}</Text>
        <HelpBubble text={translations.promo_code_content} />
      </View>
      <TextField
        value={code}
        onChangeValue={changeCode}
        onSubmitEditing={apply}
        isEditable={!disabled}
        autoCapitalize="characters"
        returnKeyType="done"
        accessibilityLabel={translations.promo_code}
        placeholder={translations.enter}
        placeholderTextColor={Colors.NOBEL}
        boxStyle={[styles.box, disabled && styles.disabled]}
        focusedStyle={styles.focused}
        after={
          <ActionButton
            kind="plain"
            text={translations.apply}
            disabled={!canApply}
            isLoading={isLoading}
            onPress={apply}
            style={styles.apply}
          />
        }
      />
      {messageText ? (
        <AlertBox words={messageText} style={styles.message}>
          {icon}
          <Text style={[shopText.warning, styles.messageText, messageStyle]}>{messageText}</Text>
        </AlertBox>
      ) : null}
    </View>
  );
};

const styles = ScaledSheet.create({
  // The open bubble lies over the field, and over what follows it.
  frame: { zIndex: 2, gap: 8 },
  title: { zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  box: {
    minHeight: '48@ms',
    paddingLeft: 16,
    paddingRight: 0,
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: 12,
  },
  focused: { borderColor: Colors.LIGHT_BLUE },
  disabled: { backgroundColor: Colors.SNOW },
  apply: { minWidth: '25%' },
  message: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  messageText: { flex: 1 },
});
