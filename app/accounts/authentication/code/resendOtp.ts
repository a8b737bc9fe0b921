import { SentryService } from '@/core/logging/SentryService';
import { fieldOf } from '@/core/records/readRecord';
import { errorCodeOf, errorMessageOf, isErrorRecord } from '@/core/requests/errorRecord';
import { hasEnded } from '@/core/requests/sendOnce';
import { translations } from '@/localization/translations';

import { generateOtpRegister, generateOtpSignin } from '../authenticationRequests';
import type { CodeScreen } from './callOtpVerificationApi';
import { getApiBody } from './oneTimePasswords';
import type { OtpArguments } from './oneTimePasswords';

export type ResendType = 'login' | 'register';

/**
 * Has a new code sent. Whatever happens reaches the caller through the functions given. False where none was
 * sent, and true where one may be on its way.
 */
export const resendOtp = async (
  recipient: OtpArguments & { type: ResendType; source?: string },
  { setLoading, setOtpError, setErrorMessage }: CodeScreen,
  { logTrackingEvent }: { logTrackingEvent?: (type: ResendType) => void } = {},
): Promise<boolean> => {
  const { type } = recipient;
  setLoading(true);
  try {
    const answer =
      type === 'register'
        ? await generateOtpRegister(getApiBody('resend-register-otp', recipient))
        : await generateOtpSignin(getApiBody('resend-signin-otp', recipient));
    if (isErrorRecord(answer)) {
      const errorCode = errorCodeOf(answer.details);
      if (errorCode) setErrorMessage(errorCode, fieldOf(answer.details, 'errors'));
      else setOtpError(errorMessageOf(answer.details) || translations.something_went_wrong);
      return !hasEnded(answer);
    }
    if (answer?.data) logTrackingEvent?.(type);
    return true;
  } catch (error) {
    if (error instanceof Error) setOtpError(error.message);
    SentryService.captureExceptionInSentry(error);
    return false;
  } finally {
    setLoading(false);
  }
};
