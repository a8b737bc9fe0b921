import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/scaledSizes';
import { ModalOverlay } from './ModalOverlay';
import { useAppWindow } from './useAppWindow';

export type CustomModalV1Props = {
  isVisible?: boolean;
  /** Called with false by every button, before the button's own handler. */
  setModalVisible: (isVisible: boolean) => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  message?: string;
  contentStyle?: StyleProp<TextStyle>;
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  successButtonText?: string | false;
  successHandler?: () => void;
  successButtonDisabled?: boolean;
  cancelButtonText?: string | false;
  cancelHandler?: () => void;
  cancelButtonText2?: string | false;
  cancelHandler2?: () => void;
  onBackdropPress?: () => void;
  onModalHide?: () => void;
  hideModalContentWhileAnimating?: boolean;
  backdropTransitionOutTiming?: number;
};

export const CustomModalV1 = ({
  isVisible = true,
  setModalVisible,
  title,
  titleStyle,
  message,
  contentStyle,
  customStyle,
  children,
  successButtonText,
  successHandler,
  successButtonDisabled = false,
  cancelButtonText,
  cancelHandler,
  cancelButtonText2,
  cancelHandler2,
  onBackdropPress,
  onModalHide,
  hideModalContentWhileAnimating,
  backdropTransitionOutTiming,
}: CustomModalV1Props) => {
  const { width } = useAppWindow();
  const buttons = [
    { text: successButtonText, handler: successHandler, isSuccess: true },
    { text: cancelButtonText, handler: cancelHandler, isSuccess: false },
    { text: cancelButtonText2, handler: cancelHandler2, isSuccess: false },
  ].filter(({ text }) => text);

  const answer = (handler?: () => void) => {
    setModalVisible(false);
    handler?.();
  };

  return (
    <ModalOverlay
      isVisible={isVisible}
      backdropOpacity={0.7}
      onBackdropPress={onBackdropPress}
      onRequestClose={onBackdropPress}
      onModalHide={onModalHide}
      hideModalContentWhileAnimating={hideModalContentWhileAnimating}
      backdropTransitionOutTiming={backdropTransitionOutTiming}
    >
      <View
        style={[
          styles.card,
          { width: width * 0.8 },
          buttons.length === 0 && styles.withoutButtons,
          customStyle,
        ]}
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
              onPress={() => answer(handler)}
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
      </View>
    </ModalOverlay>
  );
};

const styles = ScaledSheet.create({
  card: {
    overflow: 'hidden',
    paddingTop: '24@ms',
    paddingHorizontal: '20@ms',
    borderRadius: '14@ms',
    backgroundColor: Colors.WHITE,
  },
  withoutButtons: { paddingBottom: '24@ms' },
  title: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '16@ms',
    lineHeight: '23@ms',
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  message: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    textAlign: 'center',
    color: Colors.JAGUAR,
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
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '16@ms',
    lineHeight: '23@ms',
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  successText: { color: Colors.LIGHT_BLUE },
  disabledText: { color: Colors.NOBEL },
});
