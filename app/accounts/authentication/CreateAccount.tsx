import { useState } from 'react';
import { Text, View } from 'react-native';

import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { ErrorView } from '@/components/fields/ErrorView';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { errorTexts } from '@/core/constants/formErrors';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import { fieldOf } from '@/core/records/readRecord';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { useSend } from '@/core/requests/useSend';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { formattedEmail } from '@/core/validation/email';
import { getMessageFromErrorCode } from '@/core/validation/getMessageFromErrorCode';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { accountFields } from './accountForm';
import type { AccountErrors, AccountField } from './accountForm';
import { generateOtpRegister } from './authenticationRequests';
import { leaveSignIn } from './afterSignIn/leaveSignIn';
import { validationTypes } from './code/oneTimePasswords';
import { useAccountForm } from './useAccountForm';
import { useRecaptcha } from './useRecaptcha';

/** How the one-time password is sent. */
const channels = {
  'via-sms': {
    other: 'via-email',
    type: 'MOBILE',
    otpValidateMethod: validationTypes.smsOtpValidation,
    signupType: 'mobile',
    button: 'verify_account_via_sms',
    switch: 'verify_your_account_via_email',
  },
  'via-email': {
    other: 'via-sms',
    type: 'EMAIL',
    otpValidateMethod: validationTypes.emailOtpValidation,
    signupType: 'email',
    button: 'verify_account_via_email',
    switch: 'verify_your_account_via_sms',
  },
} as const;

const names = [
  { field: 'firstName', label: 'first_name', contentType: 'givenName' },
  { field: 'lastName', label: 'last_name', contentType: 'familyName' },
] as const;

const textOf = (error?: AccountErrors[AccountField]) => (error ? translations[error] : '');

const plain = (text: string) => text.replaceAll(/<\/?\d>/g, '');

export const CreateAccount = ({ navigation, route }: ScreenProps<'CreateAccount'>) => {
  const source = route.params?.source;
  const pageParams = useAppSelector(({ shop }) => shop.guestSession.pageParams);
  const { form, country, errors, showError, ...fields } = useAccountForm();
  const [channel, setChannel] = useState<keyof typeof channels>('via-sms');
  const [hasConsent, setHasConsent] = useState(false);
  const { send, isSending } = useSend();
  const { onVerifyCaptchaAndSubmit, recaptcha } = useRecaptcha();

  // The code's screen leads back here when the number or the address was refused on asking again.
  const [shownParams, setShownParams] = useState<unknown>();
  if (shownParams !== route.params) {
    const hasPrefixError = route.params?.isdError;
    const hasNumberError = route.params?.mobileError;
    setShownParams(route.params);
    if (hasPrefixError) showError('phoneCode', errorTexts.smsService);
    if (hasNumberError) showError('mobileNumber', errorTexts.mobileNumber);
    if (route.params?.isEmailTaken) showError('email', errorTexts.emailAlreadyExist);
    if (hasPrefixError || hasNumberError) setChannel('via-sms');
  }

  const showRefusal = (error?: ErrorRecord) => {
    const { errorType, errorMessage } = getMessageFromErrorCode(
      errorCodeOf(error?.details),
      fieldOf(error?.details, 'errors'),
    );
    if (errorType) showError(errorType, errorMessage);
  };

  const askForCode = (token: string) => {
    const { type, otpValidateMethod, signupType } = channels[channel];
    const { mobileNumber, phoneCode } = form;
    const email = formattedEmail(form.email);
    const request = async () => {
      await Storage._storeDataItem('privacy_policy_accepted', true);
      return generateOtpRegister({
        email,
        phoneNumber: mobileNumber,
        isdCode: phoneCode,
        type,
        recaptcha: token,
      });
    };
    void send(request, {
      onSuccess: () =>
        logEvent(events.signup_otp_sent.id, { signup_type: signupType, signin_page: 'profile' }),
      leadOn: () =>
        navigation.navigate('OTPVerification', {
          otpValidateMethod,
          emailId: email,
          mobileNumber,
          phoneCode,
          name: { firstName: form.firstName.trim(), lastName: form.lastName.trim() },
          source: source ?? 'AuthenticationScreen',
          comingFrom: 'register',
        }),
      onFailure: showRefusal,
    });
  };

  const submit = () => {
    if (!fields.checkAll()) return;
    onVerifyCaptchaAndSubmit({
      send: askForCode,
      fail: () => showError('general', errorTexts.default),
    });
  };

  const switchChannel = () => {
    setChannel(channels[channel].other);
    // That a country gets no SMS does not matter to a code that comes by e-mail.
    if (errors.phoneCode === errorTexts.smsService) fields.clearError('phoneCode');
  };

  const goBack = () => {
    leaveSignIn(navigation, source, pageParams);
    // The entry screen below was only on the way here.
    if (source === 'ObtAssessment')
      navigateTo('NewHome', { screen: 'NewHome', params: { screen: 'NewHome' } });
  };

  const openSignIn = () => {
    const registered: Routes['SignIn'] =
      errors.email === errorTexts.emailAlreadyExist
        ? {
            signInPreference: 'sign-in-via-email',
            registeredEmailId: formattedEmail(form.email),
          }
        : {
            signInPreference: 'sign-in-via-sms',
            registeredNumber: {
              registeredMobileNumber: form.mobileNumber,
              registeredPhoneCode: form.phoneCode,
              registeredCountryCode: country,
            },
          };
    navigation.push('SignIn', { ...registered, source });
  };

  const withSignInLink = (text: string) => (
    <CustomText
      text={text}
      textStyles={{ 1: typography.underlined }}
      onPressHandlers={{ 1: openSignIn }}
    />
  );

  const emailError =
    errors.email === errorTexts.emailAlreadyExist
      ? withSignInLink(translations.email_already_exist)
      : textOf(errors.email);

  const phoneError = () => {
    if (errors.mobileNumber === errorTexts.phoneNumberAlreadyExist)
      return withSignInLink(translations.phone_number_already_exist);
    return errors.phoneCode && errors.mobileNumber
      ? translations.invalid_country_code_and_phone_number
      : textOf(errors.phoneCode);
  };

  const isDisabled =
    Object.keys(errors).length > 0 || accountFields.some((field) => !form[field]) || !hasConsent;

  return (
    <Page title={translations.create_your_account} onBack={goBack} isLoading={isSending} isForm>
      <View style={styles.fields}>
        <View style={styles.names}>
          {names.map(({ field, label, contentType }) => (
            <LabeledInput
              key={field}
              label={translations[label]}
              placeholder={translations[label]}
              value={form[field]}
              onChangeValue={(_type, text) => fields.changeName(field, text)}
              error={textOf(errors[field])}
              autoCapitalize="words"
              contentType={contentType}
              containerStyle={styles.name}
              customInputContainerStyle={styles.nameBox}
            />
          ))}
        </View>
        <LabeledInput
          label={translations.email}
          placeholder={translations.enter_your_email}
          value={form.email}
          onChangeValue={(_type, text) => fields.changeContact('email', text)}
          onBlur={() => fields.leaveField('email')}
          error={emailError}
          autoCapitalize="none"
          keyboard="email-address"
          contentType="emailAddress"
        />
        <PhoneInputWithCountryPicker
          title={translations.phone_number}
          placeholder={translations.phone_number}
          countryCode={country}
          phoneCode={form.phoneCode}
          mobileNumber={form.mobileNumber}
          onSelect={fields.chooseCountry}
          onChangeMobile={(text) => fields.changeContact('mobileNumber', text)}
          onBlur={() => fields.leaveField('mobileNumber')}
          mobileError={plain(textOf(errors.mobileNumber))}
          errorMessage={phoneError()}
        />
        <AcknowledgementText
          isChecked={hasConsent}
          toggleChecked={() => setHasConsent(!hasConsent)}
          checkIcon={global_images.check_mark}
          accessibilityLabel={plain(translations.by_clicking_here)}
          text={
            <CustomText
              text={translations.by_clicking_here}
              textStyles={{ 1: typography.link, 2: typography.link }}
              onPressHandlers={{
                1: () => void openWebsitePage(WEBVIEW_TYPES.TermsCondition),
                2: () => void openWebsitePage(WEBVIEW_TYPES.PrivacyPolicy),
              }}
            />
          }
        />
      </View>
      {errors.general && (
        <ErrorView text={textOf(errors.general)} containerStyle={styles.general} />
      )}
      <ActionButton
        text={translations[channels[channel].button]}
        onPress={submit}
        disabled={isDisabled}
        style={styles.button}
      />
      <Text style={[typography.note, styles.switch]}>
        <CustomText
          text={translations[channels[channel].switch]}
          textStyles={{ 1: typography.link }}
          onPressHandlers={{ 1: switchChannel }}
        />
      </Text>
      {recaptcha}
    </Page>
  );
};

const styles = ScaledSheet.create({
  fields: { gap: 20, marginTop: 8 },
  names: { flexDirection: 'row', gap: 12 },
  name: { flex: 1, minWidth: 0 },
  // Half of a narrow screen is only just wide enough for the longest placeholder.
  nameBox: { paddingRight: 4 },
  general: { marginTop: 16 },
  button: { marginTop: 24 },
  switch: { paddingVertical: 12, textAlign: 'center' },
});
