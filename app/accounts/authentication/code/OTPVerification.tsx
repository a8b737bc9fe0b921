import { useEffect, useEffectEvent, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { navigateTo } from '@/core/navigation/navigationService';
import type { SentCode } from '@/core/navigation/params/accounts';
import type { Routes } from '@/core/navigation/params/Routes';
import { joinPhrase } from '@/localization/phrases';
import { translations } from '@/localization/translations';
import type { Navigation, ScreenProps } from '@/core/navigation/ScreenProps';

import { callOtpVerificationApi } from './callOtpVerificationApi';
import { maskedNumber } from './codeEntry';
import { CodePage } from './CodePage';
import { finishLineSignIn } from '../afterSignIn/finishLineSignIn';
import { finishSignIn } from '../afterSignIn/finishSignIn';
import { isAtSignIn } from '../afterSignIn/isAtSignIn';
import { LinkLine } from '../LinkLine';
import { navigateToMyProfile } from '../afterSignIn/navigateAfterProcess';
import { OTP_ERROR_CODES, validationTypes } from './oneTimePasswords';
import type { ValidationType } from './oneTimePasswords';
import { resendOtp } from './resendOtp';
import type { ResendType } from './resendOtp';
import { useCodeEntry } from './useCodeEntry';
import { useGuestCheck } from '../useGuestCheck';
import { useNamedBugReports } from '../useNamedBugReports';

const { emailOtpValidation, smsOtpValidation } = validationTypes;

type Step = { navigation: Navigation<'OTPVerification'>; source?: string };

/** Ends every sign-in: with a one-time password, or unseen after one with LINE. */
export const OTPVerification = ({
  navigation,
  route: { params },
}: ScreenProps<'OTPVerification'>) => {
  const isGuest = useGuestCheck(() => navigateToMyProfile(navigation));
  useNamedBugReports();
  if ('loginType' in params) return <LineSignIn navigation={navigation} source={params.source} />;
  return isGuest ? (
    <CodeEntry navigation={navigation} source={params.source} sent={params} />
  ) : null;
};

const LineSignIn = ({ navigation, source }: Step) => {
  const finish = useEffectEvent(() =>
    finishLineSignIn(source, () => navigateToMyProfile(navigation)),
  );
  useEffect(() => finish(), []);
  return null;
};

const CodeEntry = ({ navigation, source, sent }: Step & { sent: SentCode }) => {
  const { emailId, mobileNumber, phoneCode, name } = sent;
  const recipient = { emailId, mobileNumber, phoneCode };
  const isNew = sent.comingFrom === 'register';

  const [channel, setChannel] = useState(sent.otpValidateMethod);

  const isByEmail = channel === emailOtpValidation;
  const target = isByEmail
    ? recipient.emailId
    : maskedNumber(recipient.phoneCode ?? '', recipient.mobileNumber ?? '');

  const backToForm = (refused: Routes['CreateAccount']) =>
    navigation.isFocused() && navigateTo('CreateAccount', { source, ...refused });

  const entry = useCodeEntry({
    [OTP_ERROR_CODES.SERVICE_NOT_AVAILABLE_FOR_ISDCODE]: () =>
      backToForm({ isdError: true, mobileError: false }),
    [OTP_ERROR_CODES.INVALID_PHONENUMBER]: () => backToForm({ isdError: false, mobileError: true }),
    // An earlier try has made the account, and its reply was lost: the form offers the sign-in.
    [OTP_ERROR_CODES.USER_WITH_EMAIL_ALREADY_EXIST]: () => backToForm({ isEmailTaken: true }),
  });
  const { screen, changeCode } = entry;

  const callGetUserDetailsAPI = () =>
    finishSignIn({
      isNew,
      context: { source, isWanted: isAtSignIn },
      setOtp: changeCode,
      onProfileMissing: () => navigateToMyProfile(navigation),
    });

  const verify = (otp: string) =>
    callOtpVerificationApi(
      {
        ...recipient,
        type: isNew ? 'register' : 'signin',
        validationType: channel,
        name: {
          firstName: name?.firstName ?? '',
          lastName: name?.lastName ?? '',
        },
        otp,
        source,
      },
      screen,
      { callGetUserDetailsAPI },
    );

  const sendAgain = (by: ValidationType) => {
    const method = by === emailOtpValidation ? 'email' : 'mobile';
    const logTrackingEvent = (type: ResendType) =>
      type === 'register'
        ? logEvent(events.signup_otp_sent.id, { signup_type: method })
        : logEvent(events.login_otp_sent.id, { login_type: method });
    entry.resend(async (recaptcha) => {
      const mayBeSent = await resendOtp(
        { ...recipient, type: isNew ? 'register' : 'login', validationType: by, recaptcha, source },
        screen,
        { logTrackingEvent },
      );
      // Where none was, the code of before still holds, and is checked for the way that it came.
      if (mayBeSent) setChannel(by);
    });
  };

  // A new person has told both; for a sign-in the other one is still to be asked for.
  const useOtherChannel = () => {
    changeCode('');
    if (isNew) return sendAgain(isByEmail ? smsOtpValidation : emailOtpValidation);
    navigation.push('SignIn', {
      signInPreference: isByEmail ? 'sign-in-via-sms' : 'sign-in-via-email',
      source,
    });
  };

  return (
    <CodePage
      title={translations.sign_in}
      sentTo={target}
      entry={entry}
      verify={verify}
      onResend={() => sendAgain(channel)}
    >
      <LinkLine
        text={joinPhrase(
          isByEmail ? translations.send_otp_to_phone_number : translations.send_otp_to_email,
          translations.instead,
        )}
        onPress={useOtherChannel}
      />
    </CodePage>
  );
};
