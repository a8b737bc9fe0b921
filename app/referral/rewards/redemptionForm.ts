import { marketOf } from '@/core/constants/markets';
import type { User } from '@/core/records/User';
import {
  isValidBankAccountName,
  isValidBankAccountNumber,
  isValidBankName,
} from '@/core/validation/bankDetails';
import { isValidName } from '@/core/validation/names';
import { isValidNumber } from '@/core/validation/phoneNumber';

/** In the order in which they are asked for. */
export const redemptionFields = [
  'name',
  'phoneNumber',
  'bankName',
  'bankAccountName',
  'bankAccountNumber',
  'street1',
  'zip',
] as const;

export type RedemptionField = (typeof redemptionFields)[number];
type RedemptionForm = Record<RedemptionField, string>;

export const formOf = ({ bankDetails: bank, referralAddress: address }: User): RedemptionForm => ({
  name: bank?.name ?? '',
  phoneNumber: address?.phoneNumber ?? '',
  bankName: bank?.bankName ?? '',
  bankAccountName: bank?.bankAccountName ?? '',
  bankAccountNumber: bank?.bankAccountNumber ?? '',
  street1: address?.street1 ?? '',
  zip: address?.zip ?? '',
});

/** Whether something is still to be filled in. Hong Kong has no postal codes. */
export const checkEmptyKeys = (form: RedemptionForm, country?: string) =>
  redemptionFields.some(
    (field) => form[field] === '' && !(field === 'zip' && marketOf(country).hasBankCodes),
  );

const checks: Record<RedemptionField, (text: string, country?: string) => boolean> = {
  name: (text) => isValidName(text) && text.length >= 3,
  phoneNumber: (text) => isValidNumber(text) && text.length >= 8,
  bankName: (text, country) =>
    marketOf(country).hasBankCodes
      ? isValidNumber(text) && text.length >= 3
      : isValidBankName(text),
  bankAccountName: isValidBankAccountName,
  bankAccountNumber: isValidBankAccountNumber,
  street1: (text) => text.replace(/\s/g, '').length >= 3,
  zip: (text) => text === '' || isValidNumber(text),
};

/** Gives the fields that are wrong. */
export const checkIfValidDetails = (form: RedemptionForm, country?: string) =>
  redemptionFields.filter((field) => !checks[field](form[field], country));

export const redemptionBody = (form: RedemptionForm, { firstName, lastName, countryId }: User) => ({
  firstName,
  lastName,
  bankDetails: {
    name: form.name.trim(),
    bankName: form.bankName.trim(),
    bankAccountName: form.bankAccountName.trim(),
    bankAccountNumber: form.bankAccountNumber.trim(),
    updatedBy: firstName,
  },
  referralAddress: {
    street1: form.street1.trim(),
    zip: form.zip.trim(),
    phoneNumber: form.phoneNumber.trim(),
    country: countryId,
    updatedBy: firstName,
  },
});
