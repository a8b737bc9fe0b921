import { callingCodes } from '@/core/constants/callingCodes';
import type { User } from '@/core/records/User';
import { inputValidator } from '@/core/validation/inputValidator';
import { isValidName } from '@/core/validation/names';
import { countryOfNumber } from '@/core/validation/phoneNumber';
import type { TextKey } from '@/localization/translations';

export type ProfileForm = {
  firstName: string;
  lastName: string;
  /** Two letters. */
  country: string;
  /** With its "+". */
  phoneCode: string;
  number: string;
};

/** The texts that say what is wrong, by field. */
export type ProfileErrors = Partial<
  Record<'firstName' | 'lastName' | 'phoneCode' | 'number', TextKey>
>;

export const isNumberOf = (country: string, number: string) =>
  inputValidator('MOBILE_NUMBER', number, country);

type Connection = { countryCode: string; ISDCode?: string };

/**
 * The country of a stored number. Several may share its calling code, such as the United States and
 * Canada: the number itself mostly tells them apart.
 */
export const countryOf = ({ isdCode, phoneNumber, countryId }: User, connection: Connection) => {
  const sharing = Object.keys(callingCodes).filter((code) => callingCodes[code] === isdCode);
  const ofNumber = countryOfNumber(isdCode, phoneNumber);
  return (
    sharing.find((code) => code === ofNumber) ??
    sharing.find((code) => code === countryId) ??
    sharing[0] ??
    (countryId || connection.countryCode)
  );
};

export const formOf = (user: User, connection: Connection): ProfileForm => ({
  firstName: user.appFirstName ?? '',
  lastName: user.appLastName ?? '',
  country: countryOf(user, connection),
  phoneCode: user.isdCode || (connection.ISDCode ?? ''),
  number: user.phoneNumber ?? '',
});

/** The first thing that keeps the profile from being saved; nothing when it can be. */
export const findProblem = (form: ProfileForm): ProfileErrors | undefined => {
  if (!isValidName(form.firstName))
    return { firstName: 'EditProfile_invalid_first_name_try_again' };
  if (!isValidName(form.lastName)) return { lastName: 'EditProfile_invalid_last_name_try_again' };
  if (!inputValidator('PHONE_CODE', form.phoneCode))
    return { phoneCode: 'EditProfile_invalid_country_code_try_again' };
  if (!isNumberOf(form.country, form.number))
    return { number: 'EditProfile_invalid_phone_number_try_again' };
  return undefined;
};

/** What the server is sent. The address is none of the form's, but it would be lost without it. */
export const profileBody = (form: ProfileForm, address: string | null = '') => ({
  appFirstName: form.firstName.trim(),
  appLastName: form.lastName.trim(),
  phoneNumber: form.number.trim(),
  ...(address !== null && { address: address.trim() }),
  isdCode: form.phoneCode.trim(),
});
