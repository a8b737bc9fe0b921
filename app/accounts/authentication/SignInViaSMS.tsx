import { useState } from 'react';

import type { Country } from '@/components/fields/countryPicker/Country';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { errorTexts } from '@/core/constants/formErrors';
import type { FormError } from '@/core/validation/getMessageFromErrorCode';
import { inputValidator } from '@/core/validation/inputValidator';
import { translations } from '@/localization/translations';

import { phoneCodeOf } from './accountForm';
import { validationTypes } from './code/oneTimePasswords';
import { SendCodeButton } from './code/SendCodeButton';
import type { SignInForm } from './signInForm';

export type Phone = {
  /** As it is dialled within the country. */
  mobileNumber: string;
  /** The calling code, with its "+". */
  phoneCode: string;
  /** Two letters. */
  countryCode: string;
};

type Props = SignInForm & { registered: Phone };

export const SMS_SIGN_IN_FIELDS = {
  CountryCode: 'COUNTRY_CODE',
  MobileNumber: 'MOBILE_NUMBER',
} as const;

const hasValidNumber = ({ mobileNumber, countryCode }: Phone) =>
  inputValidator(SMS_SIGN_IN_FIELDS.MobileNumber, mobileNumber, countryCode);

export const SignInViaSMS = ({
  callSignIn,
  navigation,
  source,
  onVerifyCaptchaAndSubmit,
  registered,
}: Props) => {
  const [phone, setPhone] = useState(registered);
  const [numberError, setNumberError] = useState<FormError['errorMessage']>('');
  const [prefixError, setPrefixError] = useState<FormError['errorMessage']>('');
  const [isDisabled, setIsDisabled] = useState(!registered.mobileNumber);

  const change = (next: Phone) => {
    const isValid = hasValidNumber(next);
    setPhone(next);
    setIsDisabled(!isValid);
    if (isValid) setNumberError('');
  };

  const choose = (country: Country) => {
    setPrefixError('');
    change({ ...phone, countryCode: country.cca2, phoneCode: phoneCodeOf(country) });
  };

  const send = (recaptcha: string) => {
    const { mobileNumber, phoneCode } = phone;
    setNumberError('');
    setPrefixError('');
    setIsDisabled(true);
    const body = { phoneNumber: mobileNumber, isdCode: phoneCode, type: 'MOBILE', recaptcha };
    const sent = { otpValidateMethod: validationTypes.smsOtpValidation, phoneCode, mobileNumber };
    callSignIn(body, sent, setNumberError, setIsDisabled, setPrefixError);
  };

  const submit = () => {
    if (!inputValidator('PHONE_CODE', phone.phoneCode)) return setPrefixError(errorTexts.phoneCode);
    if (!hasValidNumber(phone)) return setNumberError(errorTexts.mobileNumber);
    onVerifyCaptchaAndSubmit({
      send,
      fail: () => setNumberError(errorTexts.default),
    });
  };

  const numberText = numberError && translations[numberError];
  return (
    <>
      <PhoneInputWithCountryPicker
        {...phone}
        title={translations.phone_number}
        placeholder={translations.phone_number}
        mobileError={numberText}
        errorMessage={prefixError ? translations[prefixError] : numberText}
        onSelect={choose}
        onChangeMobile={(mobileNumber) => change({ ...phone, mobileNumber })}
        onSubmitEditing={submit}
      />
      <SendCodeButton
        text={translations.send_otp_to_phone_number}
        onPress={submit}
        disabled={isDisabled}
        onJoin={() => navigation.navigate('CreateAccount', { source })}
      />
    </>
  );
};
