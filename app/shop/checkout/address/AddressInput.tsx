import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { DropDown } from '@/components/fields/DropDown';
import { fieldLook } from '@/components/fields/formFieldLook';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';

import { getPlaceholder, getUpdatedFields, isDropdownField } from './addressFields';
import type { AddressField, DropdownField } from './addressFields';
import type { AddressFormDetails, FieldChange } from './addressForm';
import type { AddressErrors } from './addressValidation';
import { getDropdownData } from './places';
import type { VnPlaces } from './places';

type Props = {
  countryCode: string;
  fields: readonly AddressField[];
  details: AddressFormDetails;
  errors: AddressErrors;
  hasArea?: boolean;
  vnAddressList?: VnPlaces;
  onChangeText: (...change: FieldChange) => void;
  onInputBlur: (field: AddressField) => void;
};

const contentTypes: Partial<Record<AddressField, TextInputProps['textContentType']>> = {
  first_name: 'givenName',
  last_name: 'familyName',
  address: 'fullStreetAddress',
  street_name_and_number: 'streetAddressLine1',
  postcode: 'postalCode',
  email: 'emailAddress',
};

/** What is too long is cut off without a word, and the parcel misses the flat that stands at its end. */
const longest: Partial<Record<AddressField, number>> = {
  address: 250,
  street_name_and_number: 250,
};

const keyboards: Partial<Record<AddressField, TextInputProps['keyboardType']>> = {
  postcode: 'number-pad',
  email: 'email-address',
};

export const AddressInput = ({
  countryCode,
  fields,
  details,
  errors,
  hasArea = false,
  vnAddressList = {},
  onChangeText,
  onInputBlur,
}: Props) => {
  const [open, setOpen] = useState<DropdownField>();

  const dropDown = (field: DropdownField) => (
    <View key={field}>
      {field === 'city' && (
        <Text role="heading" style={[typography.section, styles.heading]}>
          {translations.address}
        </Text>
      )}
      <Text style={[fieldLook.label, field in errors && fieldLook.failedText]}>
        {translations[field]}
      </Text>
      <DropDown
        id={field}
        accessibilityLabel={translations[field]}
        items={getDropdownData({ field, details, countryCode, vnAddressList })}
        selectedItem={details[field] ?? undefined}
        placeholder={getPlaceholder(field)}
        error={errors[field]}
        isDropdownVisible={open === field}
        toggleDropdown={() => {
          if (open !== field) Keyboard.dismiss();
          setOpen(open === field ? undefined : field);
        }}
        onSelectItem={({ option }) => onChangeText(field, option)}
      />
    </View>
  );

  const input = (field: AddressField) => {
    if (isDropdownField(field)) return dropDown(field);
    if (field === 'phone_number')
      return (
        <PhoneInputWithCountryPicker
          key={field}
          title={translations.phone_number}
          placeholder={getPlaceholder(field)}
          countryCode={details.phone_number?.country_code}
          phoneCode={details.phone_number?.phone_code}
          mobileNumber={details.phone_number?.mobile_number}
          errorMessage={errors[field]}
          mobileError={field in errors}
          onChangeMobile={(text) => onChangeText(field, text, 'mobile_number')}
          onSelect={({ cca2, callingCode: [code] }) =>
            onChangeText(field, {
              ...details.phone_number,
              country_code: cca2,
              phone_code: code ? `+${code}` : '',
            })
          }
          onBlur={() => onInputBlur(field)}
        />
      );
    return (
      <LabeledInput
        key={field}
        label={translations[field]}
        placeholder={getPlaceholder(field)}
        value={details[field] ?? ''}
        error={errors[field]}
        isEditable={field !== 'country'}
        autoCapitalize={field === 'email' ? 'none' : 'sentences'}
        keyboard={keyboards[field]}
        contentType={contentTypes[field]}
        maximumlength={longest[field]}
        onChangeValue={(_, text) => onChangeText(field, text)}
        onBlur={() => onInputBlur(field)}
      />
    );
  };

  return <View style={styles.fields}>{getUpdatedFields(hasArea, fields).map(input)}</View>;
};

const styles = StyleSheet.create({
  fields: { gap: 16 },
  heading: { marginTop: 8, marginBottom: 16 },
});
