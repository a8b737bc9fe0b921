import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ErrorView } from '@/components/fields/ErrorView';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { useSend } from '@/core/requests/useSend';
import { formatString, translations } from '@/localization/translations';

import { LockMessage, ResendLine } from './CodeCountdowns';
import { CodeField } from './CodeField';
import { CODE_LENGTH } from './oneTimePasswords';
import type { CodeEntry } from './useCodeEntry';

type Props = {
  title: string;
  /** The address or the number, as people are to read it. */
  sentTo?: string;
  entry: CodeEntry;
  verify: (code: string) => Promise<void>;
  onResend: () => void;
  /** Stands below the button. */
  children?: ReactNode;
};

export const CodePage = ({ title, sentTo, entry, verify, onResend, children }: Props) => {
  const { code, error, isLoading, isUsed, resends, lock, changeCode } = entry;
  const { send } = useSend();
  const canSubmit = lock === 0 && code.length === CODE_LENGTH;
  const submit = () => {
    if (canSubmit && !isLoading) void send(() => verify(code));
  };

  return (
    <Page title={title} isLoading={isLoading} isForm>
      <Text style={typography.body}>{translations.enter_your_otp}</Text>
      <Text style={[typography.note, styles.target]}>
        {formatString(translations.your_otp_send_to, sentTo)}
      </Text>
      <CodeField code={code} hasError={error !== ''} onChange={changeCode} onSubmit={submit} />
      {error !== '' && <ErrorView text={error} />}
      <ResendLine key={`resend ${resends}`} isNeeded={isUsed} onResend={onResend} />
      {lock > 0 && <LockMessage key={`lock ${lock}`} onEnd={entry.unlock} />}
      <ActionButton
        text={translations.submit}
        onPress={submit}
        disabled={!canSubmit}
        style={styles.button}
      />
      {children}
      {entry.recaptcha}
    </Page>
  );
};

const styles = StyleSheet.create({
  target: { marginTop: 4, marginBottom: 24 },
  button: { marginTop: 24, marginBottom: 12 },
});
