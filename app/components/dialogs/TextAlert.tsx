import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { REMOVE_ALERT } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { capitalizeWords } from '@/localization/formatters';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { AlertBox } from '../text/AlertBox';
import { typography } from '../text/typography';
import { ModalOverlay } from './ModalOverlay';

export type TextAlertProps = {
  title?: string;
  description?: string;
  /** A button without a text is not drawn. */
  primaryText?: string;
  secondaryText?: string;
  /** The buttons close nothing by themselves: what they run does. */
  onClickPrimary?: () => void;
  onClickSecondary?: () => void;
  /** What going back does while it shows; nothing unless given. */
  onBack?: () => void;
  /** The primary button runs `dismissAlert` instead. */
  dismissOnPrimaryClick?: boolean;
  dismissAlert?: () => void;
  isVisible?: boolean;
  /** The same, as the store's record calls it. */
  isAlertVisible?: boolean;
  /** Of the look "ios": one button over the other. */
  columnButtons?: boolean;
  primaryTextStyle?: StyleProp<TextStyle>;
  type?: 'ios' | 'android';
};

const platformType = Platform.OS === 'android' ? 'android' : 'ios';

/** A question or a notice in the middle of the screen, which only its buttons can answer. */
export const TextAlert = ({
  title = '',
  description = '',
  primaryText = '',
  secondaryText = '',
  onClickPrimary,
  onClickSecondary,
  onBack,
  dismissOnPrimaryClick = false,
  dismissAlert,
  isVisible = false,
  isAlertVisible = false,
  columnButtons = false,
  primaryTextStyle,
  type = platformType,
}: TextAlertProps) => {
  const isIOS = type === 'ios';
  const isColumn = isIOS && columnButtons;
  const look = isIOS ? iosStyles : androidStyles;

  const primary = primaryText ? (
    <Pressable
      key="primary"
      accessibilityRole="button"
      onPress={dismissOnPrimaryClick ? dismissAlert : onClickPrimary}
      style={({ pressed }) => [
        look.button,
        isIOS && !isColumn && styles.share,
        pressed && styles.pressed,
      ]}
    >
      <Text style={[look.primaryText, primaryTextStyle]}>{primaryText}</Text>
    </Pressable>
  ) : null;
  const secondary = secondaryText ? (
    <Pressable
      key="secondary"
      accessibilityRole="button"
      onPress={onClickSecondary}
      style={({ pressed }) => [
        look.button,
        isIOS && !isColumn && styles.share,
        isIOS && Boolean(primary) && (isColumn ? styles.lineAbove : styles.lineAfter),
        pressed && styles.pressed,
      ]}
    >
      <Text style={look.secondaryText}>{capitalizeWords(secondaryText)}</Text>
    </Pressable>
  ) : null;

  return (
    <ModalOverlay
      isVisible={isVisible || isAlertVisible}
      backdropOpacity={0.5}
      level="alert"
      onRequestClose={onBack}
    >
      <AlertBox words={`${title}\n${description}`} style={[styles.card, look.card]}>
        <View style={look.texts}>
          <Text accessibilityRole="header" style={look.title}>
            {title}
          </Text>
          {description ? <Text style={look.description}>{description}</Text> : null}
        </View>
        <View style={[look.buttons, isColumn && styles.column]}>
          {isColumn ? [primary, secondary] : [secondary, primary]}
        </View>
      </AlertBox>
    </ModalOverlay>
  );
};

/** The dialog that any part of the app raises through the store; what the caller gives wins. */
export const ConnectedTextAlert = (props: Omit<TextAlertProps, 'dismissAlert'>) => {
  const alert = useAppSelector(({ utility }) => utility.customAlert);
  const dispatch = useAppDispatch();
  return <TextAlert {...alert} {...props} dismissAlert={() => dispatch({ type: REMOVE_ALERT })} />;
};

const styles = ScaledSheet.create({
  card: { width: '300@ms', maxWidth: '88%', overflow: 'hidden', backgroundColor: Colors.WHITE },
  share: { flex: 1 },
  column: { flexDirection: 'column' },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.GRAY_80 },
  lineAfter: { borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: Colors.GRAY_80 },
  pressed: { opacity: 0.6 },
});

const androidButton = {
  ...typography.smallStrong,
  textTransform: 'uppercase',
  color: Colors.LIGHT_BLUE,
} as const;

const androidStyles = ScaledSheet.create({
  card: { borderRadius: 4 },
  texts: { paddingTop: 24, paddingHorizontal: 24 },
  title: typography.strong,
  description: { ...typography.small, marginTop: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', padding: 12 },
  button: { minWidth: 48, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  primaryText: androidButton,
  secondaryText: androidButton,
});

const iosStyles = ScaledSheet.create({
  card: { borderRadius: 8 },
  texts: { paddingVertical: 24, paddingHorizontal: 20 },
  title: { ...androidStyles.title, textAlign: 'center' },
  description: { ...androidStyles.description, textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_92,
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
  },
  primaryText: { ...typography.strong, textAlign: 'center', color: Colors.LIGHT_BLUE },
  secondaryText: { ...typography.body, textAlign: 'center' },
});
