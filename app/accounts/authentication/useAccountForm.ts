import { useEffect, useState } from 'react';

import type { Country } from '@/components/fields/countryPicker/Country';
import { showErrorTimer } from '@/core/constants/formErrors';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { useTimeout } from '@/platform/device/useTimeout';

import { accountFields, checkFields, isValidField, phoneCodeOf, withoutError } from './accountForm';
import type { AccountErrors, AccountForm } from './accountForm';

const emptyForm: AccountForm = {
  firstName: '',
  lastName: '',
  email: '',
  mobileNumber: '',
  phoneCode: '',
};

/** What a new person fills in, beginning with what they told the smile assessment, and what is wrong with it. */
export const useAccountForm = () => {
  const { countryCode, ISDCode = '' } = useAppSelector(({ auth }) => auth.countryDetails);
  const [form, setForm] = useState<AccountForm>({ ...emptyForm, phoneCode: ISDCode });
  const [country, setCountry] = useState(countryCode);
  const [errors, setErrors] = useState<AccountErrors>({});

  useEffect(() => {
    let isOpen = true;
    void Storage.retrieveOBTDetails().then((details) => {
      if (!isOpen || !details) return;
      const told = (name: string) => textOr(fieldOf(details, name), '');
      setForm((current) => ({
        ...current,
        firstName: told('name'),
        email: told('email'),
        mobileNumber: told('phone'),
        phoneCode: told('phoneCode') || current.phoneCode,
      }));
      setCountry((current) => told('countryCode') || current);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  // A field's error stays until the field is put right; that of the whole form goes by itself.
  useTimeout(
    () => setErrors((current) => withoutError(current, 'general')),
    showErrorTimer,
    errors.general,
  );

  /** Into the latest form: phones fill in several fields at once. Gives it as it was drawn last, changed. */
  const change = (changes: Partial<AccountForm>) => {
    setForm((current) => ({ ...current, ...changes }));
    return { ...form, ...changes };
  };

  const changeName = (field: 'firstName' | 'lastName', text: string) => {
    const next = change({ [field]: text });
    setErrors((current) => checkFields(current, [field], next, country));
  };

  // An address or a number is wrong until it is typed to its end: that is said when people leave it.
  const changeContact = (field: 'email' | 'mobileNumber', text: string) => {
    const next = change({ [field]: text });
    if (isValidField(field, next, country)) clearError(field);
  };

  const leaveField = (field: 'email' | 'mobileNumber') => {
    if (!isValidField(field, form, country))
      setErrors((current) => checkFields(current, [field], form, country));
  };

  const chooseCountry = (chosen: Country) => {
    const next = change({ phoneCode: phoneCodeOf(chosen) });
    setCountry(chosen.cca2);
    setErrors((current) => checkFields(current, ['phoneCode', 'mobileNumber'], next, chosen.cca2));
  };

  const clearError = (field: keyof AccountErrors) =>
    setErrors((current) => withoutError(current, field));

  const showError = (field: keyof AccountErrors, key: AccountErrors[typeof field]) =>
    setErrors((current) => ({ ...current, [field]: key }));

  /** Marks every field that is wrong; true when none is. */
  const checkAll = () => {
    setErrors((current) => checkFields(current, accountFields, form, country));
    return accountFields.every((field) => isValidField(field, form, country));
  };

  return {
    form,
    country,
    errors,
    showError,
    clearError,
    changeName,
    changeContact,
    leaveField,
    chooseCountry,
    checkAll,
  };
};
