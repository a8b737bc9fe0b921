import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { showFailure } from '@/core/messages/showFailure';
import { isValidNumber, withoutCallingCode } from '@/core/validation/phoneNumber';
import { translations } from '@/localization/translations';
import { useCode } from '@/platform/device/useCode';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import type { Country } from './countryPicker/Country';
import { flagOf } from './countryPicker/flags';
import { flagStyle } from './countryPicker/flagStyle';
import { CustomTextInput } from './CustomTextInput';
import { ErrorView } from './ErrorView';
import { fieldLook } from './formFieldLook';
import { FilledDownArrow } from '../icons/FilledDownArrow';
import { FlagIcon } from '../icons/FlagIcon';

// The list of all countries comes when it is first opened.
const loadPicker = () => import('./countryPicker/CountryPicker');

type PhoneInputProps = {
  /** Two letters; empty until a country is known. */
  countryCode?: string;
  /** The calling code, with its "+". */
  phoneCode?: string;
  mobileNumber?: string;
  title?: string;
  placeholder?: string;
  /** What is wrong with the whole row. */
  errorMessage?: ReactNode;
  /** What is wrong with the number alone; not said while `errorMessage` is. */
  mobileError?: ReactNode;
  isDisabled?: boolean;
  /** False draws the number as a text to press. */
  isEditable?: boolean;
  onSelect?: (country: Country) => void;
  onChangeMobile?: (text: string) => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  handleDisabledClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of both boxes. */
  inputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
};

/** A phone number with its country. The owner keeps all of it, and says what is wrong. */
export const PhoneInputWithCountryPicker = (props: PhoneInputProps) => {
  const { title = '', errorMessage = '', mobileError = false, titleStyle, errorStyle } = props;
  const hasError = Boolean(errorMessage) || Boolean(mobileError);
  return (
    <View>
      {title !== '' && (
        <Text style={[fieldLook.label, titleStyle, hasError && fieldLook.failedText]}>{title}</Text>
      )}
      {(props.isEditable ?? true) ? <EditableRow {...props} /> : <ReadOnlyRow {...props} />}
      {Boolean(errorMessage) && <ErrorView text={errorMessage} textStyle={errorStyle} />}
    </View>
  );
};

type PrefixProps = { countryCode: string; phoneCode: string; isLocked?: boolean };

const Prefix = ({ countryCode, phoneCode, isLocked }: PrefixProps) => (
  <>
    {countryCode ? (
      <Text style={[styles.flag, flagStyle]}>{flagOf(countryCode)}</Text>
    ) : (
      <FlagIcon width={moderateScale(20)} color={Colors.GREY} />
    )}
    {phoneCode !== '' && (
      <Text style={[fieldLook.text, isLocked && fieldLook.lockedText]}>{phoneCode}</Text>
    )}
  </>
);

/**
 * Numbers are written and pasted with blanks, with the calling code that stands beside the field, and in the wide
 * digits of East Asian keyboards. What is no number stays as it is.
 */
const asDialled = (text: string, phoneCode: string, countryCode: string) => {
  const number = text
    .normalize('NFKC')
    .replace(/[\s().\u200e\u200f\u2010-\u2015\u202a-\u202e\u2066-\u2069\u2212\u30fc-]/g, '')
    .replace(/^00/, '+');
  const hasCode = phoneCode.startsWith('+') && number.startsWith(phoneCode);
  const dialled = hasCode
    ? number.slice(phoneCode.length)
    : withoutCallingCode(number, countryCode);
  return isValidNumber(dialled) ? dialled : text;
};

const EditableRow = ({
  countryCode = '',
  phoneCode = '',
  mobileNumber = '',
  placeholder = translations.Phone,
  errorMessage = '',
  mobileError = false,
  isDisabled = false,
  onSelect,
  onChangeMobile,
  onBlur,
  onSubmitEditing,
  containerStyle,
  inputContainerStyle,
  textInputStyle,
  errorStyle,
}: PhoneInputProps) => {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const picker = useCode(loadPicker, isPickerOpen, () => {
    setIsPickerOpen(false);
    showFailure();
  });
  const [isTyping, setIsTyping] = useState(false);
  // Shown until the field is left: a blank that went at once would take the cursor to the end.
  const [typed, setTyped] = useState('');
  const isChosen = useRef(false);
  // What looks like one country's calling code can begin a number of the country that is chosen next.
  const taken = useRef({ text: '', number: '' });
  const take = (text: string) => {
    const number = asDialled(text, phoneCode, countryCode);
    taken.current = { text, number };
    onChangeMobile?.(number);
  };
  const takeCodeAway = useEffectEvent(() => {
    const { text, number } = taken.current;
    const written = number === mobileNumber ? text : mobileNumber;
    if (isChosen.current && asDialled(written, phoneCode, countryCode) !== mobileNumber)
      take(written);
  });
  // The number may have come before its country, with the code. In a modal the new code comes one drawing late.
  useEffect(() => takeCodeAway(), [phoneCode]);
  const locked = isDisabled && fieldLook.lockedBox;
  return (
    <View style={[styles.row, isDisabled && styles.untouchable, containerStyle]}>
      <Pressable
        role="button"
        aria-label={[translations.country, countryCode, phoneCode].filter(Boolean).join(' ')}
        aria-disabled={isDisabled}
        aria-expanded={isPickerOpen}
        disabled={isDisabled}
        onPress={() => setIsPickerOpen(true)}
        style={({ pressed }) => [
          fieldLook.box,
          styles.prefix,
          locked,
          pressed && styles.pressed,
          inputContainerStyle,
          Boolean(errorMessage) && fieldLook.failedBox,
        ]}
      >
        <Prefix {...{ countryCode, phoneCode }} isLocked={isDisabled} />
        <FilledDownArrow color={isDisabled ? Colors.GREY : Colors.JAGUAR} />
      </Pressable>
      <View style={styles.number}>
        {/* The frame is drawn here, so that an error still shows while the number is typed. */}
        <View
          style={[
            fieldLook.box,
            styles.numberBox,
            locked,
            isTyping && fieldLook.focusedBox,
            inputContainerStyle,
            Boolean(mobileError) && fieldLook.failedBox,
          ]}
        >
          <CustomTextInput
            value={asDialled(typed, phoneCode, countryCode) === mobileNumber ? typed : mobileNumber}
            onChangeValue={(text) => {
              setTyped(text);
              take(text);
            }}
            placeholder={placeholder}
            placeholderTextColor={Colors.MIST_GREY}
            keyboard="number-pad"
            contentType="telephoneNumber"
            returnKeyType="done"
            returnKeyLabel="Done"
            isEditable={!isDisabled}
            onTap={() => setIsTyping(true)}
            onLoseFocus={() => {
              setIsTyping(false);
              setTyped('');
              onBlur?.();
            }}
            onSubmitEditing={onSubmitEditing}
            containerStyle={styles.numberField}
            textInputStyle={[fieldLook.text, isDisabled && fieldLook.lockedText, textInputStyle]}
          />
        </View>
        {Boolean(mobileError) && !errorMessage && (
          <ErrorView text={mobileError} textStyle={errorStyle} />
        )}
      </View>
      {isPickerOpen && picker && (
        <picker.CountryPicker
          chosenCode={countryCode}
          onSelect={(country) => {
            isChosen.current = true;
            onSelect?.(country);
          }}
          onClose={() => setIsPickerOpen(false)}
        />
      )}
    </View>
  );
};

const ReadOnlyRow = ({
  countryCode = '',
  phoneCode = '',
  mobileNumber = '',
  errorMessage = '',
  mobileError = false,
  handleDisabledClick,
  containerStyle,
  inputContainerStyle,
  textInputStyle,
}: PhoneInputProps) => (
  <Pressable
    role="button"
    aria-label={`${translations.Phone} ${phoneCode}${mobileNumber}`}
    onPress={handleDisabledClick}
    style={[styles.row, containerStyle]}
  >
    <View
      style={[
        fieldLook.box,
        styles.prefix,
        fieldLook.lockedBox,
        inputContainerStyle,
        Boolean(errorMessage) && fieldLook.failedBox,
      ]}
    >
      <Prefix {...{ countryCode, phoneCode }} isLocked />
    </View>
    <View
      style={[
        fieldLook.box,
        styles.number,
        styles.readOnlyNumber,
        fieldLook.lockedBox,
        inputContainerStyle,
        Boolean(mobileError) && fieldLook.failedBox,
      ]}
    >
      <Text style={[fieldLook.text, fieldLook.lockedText, textInputStyle]}>{mobileNumber}</Text>
    </View>
  </Pressable>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: '8@ms' },
  untouchable: { pointerEvents: 'none' },
  prefix: { flexDirection: 'row', alignItems: 'center', gap: '6@ms', paddingHorizontal: '12@ms' },
  pressed: { backgroundColor: Colors.WHITE_SMOKE },
  flag: { fontSize: '20@ms', lineHeight: '26@ms' },
  number: { flex: 1, minWidth: 0 },
  numberBox: { justifyContent: 'center', paddingHorizontal: 0 },
  numberField: {
    minHeight: '48@mvs',
    paddingHorizontal: '14@ms',
    borderWidth: 0,
    backgroundColor: Colors.TRANSPARENT,
    boxShadow: 'none',
  },
  readOnlyNumber: { justifyContent: 'center' },
});
