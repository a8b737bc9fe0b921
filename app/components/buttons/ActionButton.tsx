import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';
import { CustomButton } from './CustomButton';

type Props = {
  text: string;
  onPress: () => void;
  /** One filled button a screen: what to do next. */
  kind?: 'filled' | 'outlined' | 'plain';
  /** For a plain one, whose text needs the brighter blue there. */
  isOnDark?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The button of screens that ask for no look of their own. */
export const ActionButton = ({
  text,
  onPress,
  kind = 'filled',
  isOnDark = false,
  disabled = false,
  isLoading = false,
  style,
}: Props) => {
  const isFilled = kind === 'filled';
  return (
    <CustomButton
      text={text}
      handleButtonClick={onPress}
      disabled={disabled}
      isLoading={isLoading}
      loaderColor={isFilled ? Colors.WHITE : Colors.LIGHT_BLUE}
      activeOpacity={isFilled ? 0.8 : 0.5}
      containerStyle={[styles.frame, style]}
      buttonStyle={[
        styles[kind],
        disabled && isFilled && styles.filledDisabled,
        disabled && kind === 'outlined' && styles.outlinedDisabled,
      ]}
      textStyle={[
        styles.text,
        isFilled ? styles.filledText : styles.quietText,
        isOnDark && styles.textOnDark,
        disabled && styles.disabledText,
      ]}
    />
  );
};

const styles = ScaledSheet.create({
  frame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  filled: {
    paddingVertical: '8@ms',
    paddingHorizontal: '10@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  filledDisabled: { backgroundColor: Colors.GRAY_92 },
  outlined: {
    paddingVertical: '8@ms',
    paddingHorizontal: '10@ms',
    borderWidth: 1,
    borderColor: Colors.LIGHT_BLUE,
    backgroundColor: Colors.WHITE,
  },
  outlinedDisabled: { borderColor: Colors.GRAY_80 },
  plain: { paddingVertical: '8@ms', backgroundColor: Colors.TRANSPARENT },
  text: typography.strong,
  filledText: { color: Colors.WHITE },
  quietText: { color: Colors.CERULEAN },
  textOnDark: { color: Colors.LIGHT_BLUE },
  disabledText: { color: Colors.GRAY_40 },
});
