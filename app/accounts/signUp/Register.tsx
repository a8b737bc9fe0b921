import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import {
  generateOtpRegister,
  generateOtpSignin,
} from '@/accounts/authentication/authenticationRequests';
import { useRecaptcha } from '@/accounts/authentication/useRecaptcha';
import { ActionButton } from '@/components/buttons/ActionButton';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { errorTexts, showErrorTimer } from '@/core/constants/formErrors';
import { notePlace } from '@/core/navigation/place';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { fieldOf } from '@/core/records/readRecord';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { useSend } from '@/core/requests/useSend';
import { readStoredEmail } from '@/core/storage/assessmentDetails';
import { formattedEmail, validateEmail } from '@/core/validation/email';
import { getMessageFromErrorCode } from '@/core/validation/getMessageFromErrorCode';
import type { FormError } from '@/core/validation/getMessageFromErrorCode';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';

const signin_page = 'smile assessment';

const codes = {
  register: {
    ask: generateOtpRegister,
    logSent: () => logEvent(events.signup_otp_sent.id, { signup_type: 'email', signin_page }),
  },
  signin: {
    ask: generateOtpSignin,
    logSent: () => logEvent(events.login_otp_sent.id, { login_type: 'email', signin_page }),
  },
};

/** Signs up with an e-mail address alone; one that has an account gets a code to sign in. */
export const Register = ({ navigation, route }: ScreenProps<'AlignerRegisterScreen'>) => {
  const [assessed, setAssessed] = useState('');
  const [typed, setTyped] = useState<string>();
  const [refusal, setRefusal] = useState<FormError>();
  // Read by the second challenge, which ends before the screen need be drawn again.
  const addressWithAccount = useRef<string>(undefined);
  const { send, isSending } = useSend();
  const { onVerifyCaptchaAndSubmit, recaptcha } = useRecaptcha();

  useEffect(() => {
    void readStoredEmail().then(setAssessed);
  }, []);

  // What is wrong with the address stays until it is edited; anything else goes by itself.
  useTimeout(
    () => setRefusal(undefined),
    showErrorTimer,
    refusal?.errorType === 'general' && refusal,
  );

  const text = typed ?? assessed;
  const email = formattedEmail(text);
  const isDisabled = refusal !== undefined || (typed === undefined ? !text : !validateEmail(email));

  const askForCode = async (token: string) => {
    const comingFrom = addressWithAccount.current === email ? 'signin' : 'register';
    const { ask, logSent } = codes[comingFrom];
    const isInFront = notePlace();
    let hasAccount = false;
    await send(() => ask({ email, type: 'EMAIL', recaptcha: token }), {
      onSuccess: () => {
        logSent();
        addressWithAccount.current = undefined;
      },
      leadOn: () => {
        const source = route.params?.source;
        navigation.navigate('AlignerOTPVerification', { emailId: email, comingFrom, source });
      },
      onFailure: (error?: ErrorRecord) => {
        const code = errorCodeOf(error?.details);
        hasAccount = comingFrom === 'register' && code === 'USER_WITH_EMAIL_ALREADY_EXIST';
        if (!hasAccount)
          setRefusal(getMessageFromErrorCode(code, fieldOf(error?.details, 'errors')));
      },
    });
    if (!hasAccount) return;
    addressWithAccount.current = email;
    if (isInFront()) challenge();
  };

  const challenge = () =>
    onVerifyCaptchaAndSubmit({
      send: (token) => void askForCode(token),
      fail: () => setRefusal({ errorType: 'general', errorMessage: errorTexts.default }),
    });

  const submit = () => {
    if (isDisabled || isSending) return;
    if (validateEmail(email)) challenge();
    else setRefusal({ errorType: 'email', errorMessage: errorTexts.email });
  };

  return (
    <Page title={translations.verify_your_account} isLoading={isSending} isForm>
      <Text style={typography.body}>{translations.your_email_address}</Text>
      <Text style={[typography.note, styles.sender]}>
        {translations.we_will_send_otp_from_dorvik_com}
      </Text>
      <LabeledInput
        type="EMAIL"
        label={translations.email}
        placeholder={translations.enter_your_email}
        value={text}
        onChangeValue={(_type, next) => {
          setTyped(next);
          setRefusal(undefined);
        }}
        error={refusal?.errorMessage && translations[refusal.errorMessage]}
        autoCapitalize="none"
        keyboard="email-address"
        contentType="emailAddress"
        onSubmitEditing={submit}
      />
      <ActionButton
        text={translations.send_otp_to_email}
        onPress={submit}
        disabled={isDisabled}
        style={styles.button}
      />
      {recaptcha}
    </Page>
  );
};

const styles = StyleSheet.create({
  sender: { marginTop: 4, marginBottom: 24 },
  button: { marginTop: 24 },
});
