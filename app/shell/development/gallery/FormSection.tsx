import { useRef, useState } from 'react';

import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomRecaptcha } from '@/components/recaptcha/CustomRecaptcha';
import type { RecaptchaHandle } from '@/components/recaptcha/CustomRecaptcha';
import { CustomText } from '@/components/text/CustomText';
import { ErrorView } from '@/components/fields/ErrorView';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { Note, Sample, Section } from './Section';

export const FormSection = () => {
  const [country, setCountry] = useState({ countryCode: '', phoneCode: '' });
  const [mobileNumber, setMobileNumber] = useState('');
  const [texts, setTexts] = useState<Record<string, string>>({});
  const [isAgreed, setIsAgreed] = useState(false);
  const [captcha, setCaptcha] = useState('');
  const recaptcha = useRef<RecaptchaHandle>(null);

  const phone = {
    ...country,
    mobileNumber,
    title: translations.phone_number,
    onChangeMobile: setMobileNumber,
    onSelect: ({ cca2, callingCode: [code] }: { cca2: string; callingCode: string[] }) =>
      setCountry({ countryCode: cca2, phoneCode: code ? `+${code}` : '' }),
  };
  const changeText = (type: string, text: string) => setTexts({ ...texts, [type]: text });

  return (
    <Section title="Forms">
      <Sample label="Phone number">
        <PhoneInputWithCountryPicker {...phone} />
      </Sample>
      <Sample label="With errors, disabled, read only">
        <PhoneInputWithCountryPicker {...phone} mobileError={translations.invalid_phone_number} />
        <PhoneInputWithCountryPicker {...phone} errorMessage={translations.invalid_country_code} />
        <PhoneInputWithCountryPicker {...phone} isDisabled />
        <PhoneInputWithCountryPicker {...phone} isEditable={false} />
      </Sample>
      <Sample label="Text fields">
        <LabeledInput
          type="name"
          label={translations.first_name}
          value={texts.name}
          onChangeValue={changeText}
        />
        <LabeledInput
          type="email"
          label={translations.email}
          placeholder="name@example.com"
          autoCapitalize="none"
          value={texts.email}
          error={translations.invalid_email_only}
          onChangeValue={changeText}
        />
        <LabeledInput
          label={translations.country}
          value="Singapore"
          isEditable={false}
          onChangeValue={changeText}
        />
      </Sample>
      <Sample label="Consent">
        <AcknowledgementText
          isChecked={isAgreed}
          toggleChecked={() => setIsAgreed(!isAgreed)}
          text={translations.saved_address_make_this_my_preferred_address}
        />
        <AcknowledgementText
          isChecked
          disabled
          toggleChecked={() => undefined}
          accessibilityLabel="Ticked for good"
          text={
            <CustomText
              text={translations.email_already_exist}
              textStyles={{ '1': { color: Colors.LIGHT_BLUE } }}
            />
          }
        />
      </Sample>
      <Sample label="Invisible reCAPTCHA">
        <ActionButton
          kind="outlined"
          text="Ask for a token"
          onPress={() => recaptcha.current?.open()}
        />
        <Note>{captcha}</Note>
        {captcha === 'failed' && <ErrorView text={translations.something_went_wrong} />}
        <CustomRecaptcha
          recaptcha={recaptcha}
          onVerify={(token) => setCaptcha(`Token of ${token.length} characters`)}
          onClose={() => setCaptcha('closed')}
          onError={() => setCaptcha('failed')}
        />
      </Sample>
    </Section>
  );
};
