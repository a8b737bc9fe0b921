import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ErrorView } from '@/components/fields/ErrorView';
import { Page } from '@/components/layout/Page';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { navigateTo } from '@/core/navigation/navigationService';
import type { SentCode } from '@/core/navigation/params/accounts';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { joinPhrase } from '@/localization/phrases';
import { formatString, translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { Navigation, ScreenProps } from '@/core/navigation/ScreenProps';

import { accountLook } from '../accountLook';
import { callOtpVerificationApi, callRegisterDeviceAPI } from './callOtpVerificationApi';
import type { CodeScreen } from './callOtpVerificationApi';
import { LockMessage, ResendLine } from './CodeCountdowns';
import { maskedNumber } from './codeEntry';
import { CodeField } from './CodeField';
import { finishSignIn } from './finishSignIn';
import { LinkLine } from './LinkLine';
import { navigateToMyProfile } from './navigateAfterProcess';
import { CODE_LENGTH, OTP_ERROR_CODES, validationTypes } from './oneTimePasswords';
import type { ValidationType } from './oneTimePasswords';
import { resendOtp } from './resendOtp';
import type { ResendType } from './resendOtp';
import { useGuestCheck } from './useGuestCheck';
import { useRecaptcha } from './useRecaptcha';

const { emailOtpValidation, smsOtpValidation } = validationTypes;

type Step = { navigation: Navigation<'OTPVerification'>; source?: string };

/** Reports about problems name the person who has them. */
const useNamedBugReports = () => {
  const { email = '', firstName = '' } = useAppSelector(({ auth }) => auth.user);
  useEffect(() => {
    if (firstName) bugReports.identify(email, firstName);
    else bugReports.logout();
  }, [email, firstName]);
};

/** Ends every sign-in: with a one-time password, or unseen after one with LINE. */
export const OTPVerification = ({
  navigation,
  route: { params },
}: ScreenProps<'OTPVerification'>) => {
  const isGuest = useGuestCheck(navigation);
  useNamedBugReports();
  if ('loginType' in params) return <LineSignIn navigation={navigation} source={params.source} />;
  return isGuest ? (
    <CodeEntry navigation={navigation} source={params.source} sent={params} />
  ) : null;
};

const LineSignIn = ({ navigation, source }: Step) => {
  const finish = useEffectEvent(() => {
    const callGetUserDetailsAPI = () =>
      finishSignIn({
        isNew: false,
        context: { source },
        setOtp: () => {},
        onProfileMissing: () => navigateToMyProfile(navigation),
      });
    callRegisterDeviceAPI({ callGetUserDetailsAPI });
  });
  useEffect(() => finish(), []);
  return null;
};

const CodeEntry = ({ navigation, source, sent }: Step & { sent: SentCode }) => {
  const { emailId, mobileNumber, phoneCode, name } = sent;
  const recipient = { emailId, mobileNumber, phoneCode };
  const isNew = sent.comingFrom === 'register';

  const [channel, setChannel] = useState(sent.otpValidateMethod);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // Each counts its countdown's beginnings; without a lock its number is 0.
  const [resends, setResends] = useState(0);
  const [lock, setLock] = useState(0);
  const { send } = useSend();
  const { onVerifyCaptchaAndSubmit, recaptcha } = useRecaptcha();

  const isByEmail = channel === emailOtpValidation;
  const target = isByEmail
    ? recipient.emailId
    : maskedNumber(recipient.phoneCode ?? '', recipient.mobileNumber ?? '');

  const changeCode = (next: string) => {
    setCode(next);
    setError('');
  };

  const backToForm = (refused: { isdError: boolean; mobileError: boolean }) =>
    navigateTo('CreateAccount', { source, ...refused });

  const screen: CodeScreen = {
    setLoading: setIsLoading,
    setOtpError: setError,
    setErrorMessage: (errorCode) => {
      if (errorCode === OTP_ERROR_CODES.TOO_MANY_REQUESTS) {
        setError('');
        setLock((current) => current + 1);
      } else if (errorCode === OTP_ERROR_CODES.SERVICE_NOT_AVAILABLE_FOR_ISDCODE) {
        backToForm({ isdError: true, mobileError: false });
      } else if (errorCode === OTP_ERROR_CODES.INVALID_PHONENUMBER) {
        backToForm({ isdError: false, mobileError: true });
      } else {
        setError(translations.invalid_otp);
      }
    },
  };

  const callGetUserDetailsAPI = () =>
    finishSignIn({
      isNew,
      context: { source, startingSource: sent.startingSource ?? '' },
      setOtp: setCode,
      onProfileMissing: () => navigateToMyProfile(navigation),
    });

  const verify = () =>
    callOtpVerificationApi(
      {
        ...recipient,
        type: isNew ? 'register' : 'signin',
        validationType: channel,
        name: {
          firstName: name?.firstName ?? '',
          lastName: name?.lastName ?? '',
        },
        otp: code,
        source,
      },
      screen,
      { callGetUserDetailsAPI },
    );

  const canSubmit = lock === 0 && code.length === CODE_LENGTH;
  const submit = () => {
    if (canSubmit && !isLoading) void send(verify);
  };

  const sendAgain = (by: ValidationType) => {
    const method = by === emailOtpValidation ? 'email' : 'mobile';
    const logTrackingEvent = (type: ResendType) =>
      type === 'register'
        ? logEvent(events.signup_otp_sent.id, { signup_type: method })
        : logEvent(events.login_otp_sent.id, { login_type: method });
    onVerifyCaptchaAndSubmit({
      send: (token) => {
        changeCode('');
        setChannel(by);
        setResends((current) => current + 1);
        void resendOtp(
          {
            ...recipient,
            type: isNew ? 'register' : 'login',
            validationType: by,
            recaptcha: token,
            source,
          },
          screen,
          { logTrackingEvent },
        );
      },
      fail: () => setError(translations.something_went_wrong),
    });
  };

  // A new person has told both; for a sign-in the other one is still to be asked for.
  const useOtherChannel = () => {
    changeCode('');
    if (isNew) return sendAgain(isByEmail ? smsOtpValidation : emailOtpValidation);
    navigation.push('SignIn', {
      signInPreference: isByEmail ? 'sign-in-via-sms' : 'sign-in-via-email',
      comingFrom: 'OtpVerification',
      source,
    });
  };

  return (
    <Page title={translations.sign_in} isLoading={isLoading} isForm>
      <Text style={accountLook.text}>{translations.enter_your_otp}</Text>
      <Text style={[accountLook.note, styles.target]}>
        {formatString(translations.your_otp_send_to, target)}
      </Text>
      <CodeField code={code} hasError={error !== ''} onChange={changeCode} onSubmit={submit} />
      {error !== '' && <ErrorView text={error} />}
      <ResendLine key={`resend ${resends}`} onResend={() => sendAgain(channel)} />
      {lock > 0 && <LockMessage key={`lock ${lock}`} onEnd={() => setLock(0)} />}
      <ActionButton
        text={translations.submit}
        onPress={submit}
        disabled={!canSubmit}
        style={styles.button}
      />
      <LinkLine
        text={joinPhrase(
          isByEmail ? translations.send_otp_to_phone_number : translations.send_otp_to_email,
          translations.instead,
        )}
        onPress={useOtherChannel}
      />
      {recaptcha}
    </Page>
  );
};

const styles = ScaledSheet.create({
  target: { marginTop: 4, marginBottom: 24 },
  button: { marginTop: 24, marginBottom: 12 },
});
