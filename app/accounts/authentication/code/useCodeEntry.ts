import { useRef, useState } from 'react';

import { translations } from '@/localization/translations';

import type { CodeScreen } from './callOtpVerificationApi';
import { OTP_ERROR_CODES } from './oneTimePasswords';
import { useRecaptcha } from '../useRecaptcha';

/** The refusals, by their error code, that a screen answers in a way of its own. */
type Refusals = Partial<Record<string, () => void>>;

export type CodeEntry = ReturnType<typeof useCodeEntry>;

/** What a page for a one-time password holds; `CodePage` draws it. */
export const useCodeEntry = (refusals: Refusals = {}) => {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(false);
  // Each counts its countdown's beginnings; without a lock its number is 0.
  const [resends, setResends] = useState(0);
  const [lock, setLock] = useState(0);
  // A right code works once. Where the answer to it was lost, the next try is refused.
  const failedCode = useRef('');
  const [isUsed, setIsUsed] = useState(false);
  const { onVerifyCaptchaAndSubmit, recaptcha } = useRecaptcha();

  const changeCode = (next: string) => {
    setCode(next);
    setError('');
  };

  const setOtpError = (text: string) => {
    failedCode.current = code;
    setError(text);
  };

  const screen: CodeScreen = {
    setLoading,
    setOtpError,
    setErrorMessage: (errorCode) => {
      const answer = refusals[errorCode];
      if (answer) return answer();
      if (errorCode !== OTP_ERROR_CODES.TOO_MANY_REQUESTS) {
        const isSecondTry = code !== '' && code === failedCode.current;
        setIsUsed(isSecondTry);
        return setOtpError(isSecondTry ? translations.otp_may_be_used : translations.invalid_otp);
      }
      setError('');
      setLock((current) => current + 1);
    },
  };

  const resend = (request: (recaptcha: string) => unknown) =>
    onVerifyCaptchaAndSubmit({
      send: (token) => {
        changeCode('');
        setResends((current) => current + 1);
        setIsUsed(false);
        failedCode.current = '';
        request(token);
      },
      fail: () => setError(translations.something_went_wrong),
    });

  const unlock = () => setLock(0);
  return {
    code,
    error,
    isLoading,
    isUsed,
    resends,
    lock,
    recaptcha,
    screen,
    changeCode,
    resend,
    unlock,
  };
};
