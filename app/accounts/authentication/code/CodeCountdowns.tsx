import { useIsFocused } from '@react-navigation/native';
import { Text, View } from 'react-native';

import { ErrorView } from '@/components/fields/ErrorView';
import { typography } from '@/components/text/typography';
import { twoDigits } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { clockTime } from './codeEntry';
import { LinkLine } from '../LinkLine';
import { useCountdown } from './useCountdown';

const RESEND_AFTER = 120_000;
const LOCK_LASTS = 60_000;
const SECOND = 1000;

type Resend = { isNeeded: boolean; onResend: () => void };

/**
 * Counts down to the moment from which another code can be asked for, at once where it is needed; a new
 * `key` begins again.
 */
export const ResendLine = ({ isNeeded, onResend }: Resend) => {
  const left = useCountdown(RESEND_AFTER, useIsFocused());
  return (
    <View style={styles.resend}>
      <Text style={typography.note}>{translations.did_not_receive_otp} </Text>
      {left === 0 || isNeeded ? (
        <LinkLine text={translations.resend_otp} onPress={onResend} />
      ) : (
        <Text style={[typography.note, styles.time]}>
          {translations.resend} ({clockTime(left)})
        </Text>
      )}
    </View>
  );
};

/** Says how long no code is accepted after too many tries. */
export const LockMessage = ({ onEnd }: { onEnd: () => void }) => {
  const left = useCountdown(LOCK_LASTS);
  useTimeout(onEnd, SECOND, left <= 0);
  if (left === 0 || left === LOCK_LASTS) return null;
  const seconds = twoDigits(left / SECOND);
  return <ErrorView text={formatString(translations.too_many_requests, seconds)} />;
};

const styles = ScaledSheet.create({
  resend: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 12,
  },
  time: { fontVariant: ['tabular-nums'] },
});
