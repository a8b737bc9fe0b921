import { Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ActionButton } from '../buttons/ActionButton';
import { AlertBox } from '../text/AlertBox';
import { typography } from '../text/typography';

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
  <AlertBox words={message} style={[styles.frame, style]}>
    <Text style={[styles.message, isOnDark && typography.onDark]}>{message}</Text>
    <View style={styles.row}>
      <ActionButton
        kind="outlined"
        text={translations.try_again}
        onPress={onTryAgain}
        isLoading={isTrying}
        style={styles.button}
      />
    </View>
  </AlertBox>
);

const styles = ScaledSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', gap: '12@ms', padding: '16@ms' },
  message: { ...typography.small, textAlign: 'center' },
  // Phones give a button that is as wide as its text all the height there is, but for one in a row.
  row: { flexDirection: 'row' },
  button: { flexShrink: 1, minWidth: '140@ms', minHeight: '44@ms' },
});
