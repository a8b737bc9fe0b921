import { Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { ActionButton } from '../buttons/ActionButton';

type Props = {
  message: string;
  onTryAgain: () => void;
  /** While it is tried again. */
  isTrying?: boolean;
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Stands in the place of a picture or video that could not be loaded. */
export const LoadFailure = ({ message, onTryAgain, isTrying, isOnDark = false, style }: Props) => (
  <View accessibilityRole="alert" style={[styles.frame, style]}>
    <Text style={[styles.message, isOnDark && styles.messageOnDark]}>{message}</Text>
    <ActionButton
      kind="outlined"
      text={translations.try_again}
      onPress={onTryAgain}
      isLoading={isTrying}
      style={styles.button}
    />
  </View>
);

const styles = ScaledSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', gap: '12@ms', padding: '16@ms' },
  message: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  messageOnDark: { color: Colors.WHITE },
  button: { minWidth: '140@ms', minHeight: '44@ms' },
});
