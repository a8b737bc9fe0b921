import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { SentryService } from '@/core/logging/SentryService';
import { isRefused } from '@/core/requests/answers';
import { fetchPastPurchases, getCart, registerDevice } from '@/core/requests/CoreApi';
import { errorCodeOf, errorMessageOf, isErrorRecord } from '@/core/requests/errorRecord';
import { fieldOf } from '@/core/records/readRecord';
import { translations } from '@/localization/translations';

import { verifyOTP } from '../authenticationRequests';
import { keepSession } from '../afterSignIn/keepSession';
import { getApiBody } from './oneTimePasswords';
import type { OtpArguments } from './oneTimePasswords';

/** What the code's screen lets the requests change on it. */
export type CodeScreen = {
  setLoading: (isLoading: boolean) => void;
  /** Shows this text at the code; nothing for none. */
  setOtpError: (text: string) => void;
  /** For a refusal with an error code: `errors` is the record that held it. */
  setErrorMessage: (code: string, errors?: unknown) => void;
};

type AfterSignIn = { callGetUserDetailsAPI: () => unknown };

/** The rest of the sign-in does not wait for the device to be known. */
export const callRegisterDeviceAPI = ({ callGetUserDetailsAPI }: AfterSignIn) => {
  void registerDevice();
  void callGetUserDetailsAPI();
};

type Verification = OtpArguments & {
  type: 'signin' | 'register';
  /** Where the sign-in was started; the code is checked alike for all. */
  source?: string;
};

const eventsOf = (type: Verification['type'], method: string) =>
  type === 'register'
    ? {
        done: events.signup_app.id,
        failed: events.signup_failed_app.id,
        by: { signup_type: method },
      }
    : { done: events.login_app.id, failed: events.login_failed_app.id, by: { login_type: method } };

/**
 * Checks a one-time password and signs the person in. The screen keeps its loader until the caller's
 * continuation has led away from it.
 */
export const callOtpVerificationApi = async (
  verification: Verification,
  { setLoading, setOtpError, setErrorMessage }: CodeScreen,
  afterSignIn: AfterSignIn,
): Promise<void> => {
  const { type } = verification;
  const body = getApiBody(type === 'register' ? 'register-otp' : 'signin-otp', verification);
  const { done, failed, by } = eventsOf(type, body.type.toLowerCase());
  const fail = (message: string) => {
    logEvent(failed, { ...by, error_message: message });
    setLoading(false);
  };

  setLoading(true);
  try {
    const answer = await verifyOTP(type, body);
    if (isErrorRecord(answer)) {
      const { details } = answer;
      const errorCode = errorCodeOf(details);
      if (errorCode) setErrorMessage(errorCode, fieldOf(details, 'errors'));
      // Where the server is silent, broken or too busy, nobody knows whether the code was right.
      else
        setOtpError(
          isRefused(answer) ? translations.invalid_otp : translations.something_went_wrong,
        );
      return fail(errorMessageOf(details));
    }
    const tokens = answer?.data;
    if (!tokens) {
      setOtpError(translations.invalid_otp);
      return fail('');
    }
    if (!(await keepSession(tokens))) return setLoading(false);
    logEvent(done, by);
    callRegisterDeviceAPI(afterSignIn);
    void fetchPastPurchases();
    void getCart();
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    if (message) setOtpError(message);
    SentryService.captureExceptionInSentry(error);
    fail(message);
  }
};
