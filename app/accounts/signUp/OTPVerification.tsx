import { callOtpVerificationApi } from '@/accounts/authentication/code/callOtpVerificationApi';
import { CodePage } from '@/accounts/authentication/code/CodePage';
import { validationTypes } from '@/accounts/authentication/code/oneTimePasswords';
import { resendOtp } from '@/accounts/authentication/code/resendOtp';
import { useCodeEntry } from '@/accounts/authentication/code/useCodeEntry';
import { useGuestCheck } from '@/accounts/authentication/useGuestCheck';
import { useNamedBugReports } from '@/accounts/authentication/useNamedBugReports';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';

import { finishSignUp, landOnProfileMenu } from './finishSignUp';

/** Takes the code that `Register` had sent. */
export const OTPVerification = ({ route }: ScreenProps<'AlignerOTPVerification'>) => {
  const { emailId, comingFrom, source, name } = route.params;
  const isNew = comingFrom === 'register';
  const recipient = { emailId, source, validationType: validationTypes.emailOtpValidation };
  const isGuest = useGuestCheck(landOnProfileMenu);
  const entry = useCodeEntry();
  useNamedBugReports();

  const verify = (otp: string) =>
    callOtpVerificationApi(
      { ...recipient, type: isNew ? 'register' : 'signin', name, otp },
      entry.screen,
      { callGetUserDetailsAPI: () => finishSignUp({ isNew, source }) },
    );

  const sendAgain = (recaptcha: string) =>
    resendOtp({ ...recipient, type: isNew ? 'register' : 'login', recaptcha }, entry.screen);

  if (!isGuest) return null;
  return (
    <CodePage
      title={translations.verify_your_account}
      sentTo={emailId ?? ''}
      entry={entry}
      verify={verify}
      onResend={() => entry.resend(sendAgain)}
    />
  );
};
