import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { font } from '../text/font';
import { typography } from '../text/typography';
import { ModalCard } from './ModalCard';
import type { DialogProps } from './ModalCard';

export type CustomModalV1Props = DialogProps & {
  /** Of the message. */
  contentStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  successButtonDisabled?: boolean;
  cancelButtonText?: string | false;
  cancelButtonText2?: string | false;
  cancelHandler2?: () => void;
  /** For the system's Back, which otherwise counts as a tap on the backdrop. */
  onRequestClose?: () => void;
};

export const CustomModalV1 = ({
  setModalVisible,
  title,
  titleStyle,
  message,
  contentStyle,
  children,
  successButtonText,
  successHandler,
  successButtonDisabled = false,
  cancelButtonText,
  cancelHandler,
  cancelButtonText2,
  cancelHandler2,
  onRequestClose,
  ...frame
}: CustomModalV1Props) => {
  const buttons = [
    { text: successButtonText, handler: successHandler, isSuccess: true },
    { text: cancelButtonText, handler: cancelHandler, isSuccess: false },
    { text: cancelButtonText2, handler: cancelHandler2, isSuccess: false },
  ].filter(({ text }) => text);

  return (
    <ModalCard
      {...frame}
      backdropOpacity={0.7}
      onRequestClose={onRequestClose ?? frame.onBackdropPress}
      cardStyle={[styles.card, buttons.length === 0 && styles.withoutButtons]}
    >
      {title ? (
        <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
      {message ? (
        <Text style={[styles.message, Boolean(title) && styles.underTitle, contentStyle]}>
          {message}
        </Text>
      ) : null}
      {children}
      {buttons.map(({ text, handler, isSuccess }, index) => {
        const isDisabled = isSuccess && successButtonDisabled;
        return (
          <Pressable
            key={index}
            accessibilityRole="button"
            disabled={isDisabled}
            onPress={() => {
              setModalVisible(false);
              handler?.();
            }}
            style={({ pressed }) => [
              styles.button,
              index === 0 && styles.firstButton,
              pressed && styles.pressed,
            ]}
          >
            <Text
              style={[
                styles.buttonText,
                isSuccess && styles.successText,
                isDisabled && styles.disabledText,
              ]}
            >
              {text}
            </Text>
          </Pressable>
        );
      })}
    </ModalCard>
  );
};

const styles = ScaledSheet.create({
  card: { overflow: 'hidden', paddingTop: '24@ms', paddingBottom: 0 },
  withoutButtons: { paddingBottom: '24@ms' },
  title: { ...font.bold(16), textAlign: 'center' },
  message: {
    ...typography.small,
    textAlign: 'center',
  },
  underTitle: { marginTop: '8@ms' },
  // The card's inset is taken back, so that the dividers reach its edges.
  button: {
    alignSelf: 'stretch',
    minHeight: '50@ms',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: '-20@ms',
    paddingHorizontal: '20@ms',
    paddingVertical: '10@ms',
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_90,
  },
  firstButton: { marginTop: '20@ms' },
  pressed: { backgroundColor: Colors.WHITE_SMOKE },
  buttonText: {
    ...typography.body,
    textAlign: 'center',
  },
  successText: { color: Colors.LIGHT_BLUE },
  disabledText: { color: Colors.NOBEL },
});
