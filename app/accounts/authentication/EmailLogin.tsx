import { useState } from 'react';

import { LabeledInput } from '@/components/fields/LabeledInput';
import { errorTexts } from '@/core/constants/formErrors';
import { formattedEmail, validateEmail } from '@/core/validation/email';
import type { FormError } from '@/core/validation/getMessageFromErrorCode';
import { translations } from '@/localization/translations';

import { validationTypes } from './code/oneTimePasswords';
import { SendCodeButton } from './code/SendCodeButton';
import type { SignInForm } from './signInForm';

type Props = SignInForm & { registeredEmailId: string };

export const EmailLogin = ({
  callSignIn,
  navigation,
  source,
  onVerifyCaptchaAndSubmit,
  registeredEmailId,
}: Props) => {
  const [address, setAddress] = useState(registeredEmailId);
  const [error, setError] = useState<FormError['errorMessage']>('');
  const [isDisabled, setIsDisabled] = useState(!registeredEmailId);

  const change = (text: string) => {
    setAddress(text);
    setError('');
    setIsDisabled(!validateEmail(formattedEmail(text)));
  };

  const send = (recaptcha: string) => {
    const email = formattedEmail(address);
    setError('');
    setIsDisabled(true);
    const body = { email, type: 'EMAIL', fallback: false, recaptcha };
    const otpValidateMethod = validationTypes.emailOtpValidation;
    callSignIn(body, { otpValidateMethod, emailId: email }, setError, setIsDisabled);
  };

  const submit = () => {
    if (!validateEmail(formattedEmail(address))) return setError(errorTexts.email);
    onVerifyCaptchaAndSubmit({
      send,
      fail: () => setError(errorTexts.default),
    });
  };

  return (
    <>
      <LabeledInput
        label={translations.email}
        placeholder={translations.enter_your_email}
        value={address}
        onChangeValue={(_type, text) => change(text)}
        error={error && translations[error]}
        autoCapitalize="none"
        keyboard="email-address"
        contentType="emailAddress"
        onSubmitEditing={submit}
      />
      <SendCodeButton
        text={translations.send_otp_to_email_address}
        onPress={submit}
        disabled={isDisabled}
        onJoin={() => navigation.navigate('CreateAccount', { source })}
      />
    </>
  );
};
