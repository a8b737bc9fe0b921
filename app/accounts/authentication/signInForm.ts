import type { SentCode } from '@/core/navigation/params/accounts';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { FormError } from '@/core/validation/getMessageFromErrorCode';

import type { useRecaptcha } from './useRecaptcha';

type SetError = (key: FormError['errorMessage']) => void;

/** Asks for a code and leads on to its screen, or tells the form what is wrong. */
export type CallSignIn = (
  body: Readonly<Record<string, unknown>>,
  sent: Omit<SentCode, 'comingFrom'>,
  setError: SetError,
  setIsDisabled: (isDisabled: boolean) => void,
  setPrefixError?: SetError,
) => void;

/** What both forms are given. */
export type SignInForm = {
  callSignIn: CallSignIn;
  navigation: Navigation<'SignIn'>;
  source: string;
  onVerifyCaptchaAndSubmit: ReturnType<typeof useRecaptcha>['onVerifyCaptchaAndSubmit'];
};
