import { callingCodes } from '@/core/constants/callingCodes';
import type { User } from '@/core/records/User';
import { inputValidator } from '@/core/validation/inputValidator';
import { isValidName } from '@/core/validation/names';
import { countryOfNumber } from '@/core/validation/phoneNumber';
import type { TextKey } from '@/localization/translations';

/** What can be changed of a profile, under its names, and the country that the number is checked by. */
export type ProfileForm = Record<
  'appFirstName' | 'appLastName' | 'isdCode' | 'phoneNumber' | 'country',
  string
>;

/** The texts that say what is wrong, by field. */
export type ProfileErrors = Partial<Record<keyof ProfileForm, TextKey>>;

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
  appFirstName: user.appFirstName ?? '',
  appLastName: user.appLastName ?? '',
  country: countryOf(user, connection),
  isdCode: user.isdCode || (connection.ISDCode ?? ''),
  phoneNumber: user.phoneNumber ?? '',
});

/** The first thing that keeps the profile from being saved; nothing when it can be. */
export const findProblem = (form: ProfileForm): ProfileErrors | undefined => {
  if (!isValidName(form.appFirstName))
    return { appFirstName: 'EditProfile_invalid_first_name_try_again' };
  if (!isValidName(form.appLastName))
    return { appLastName: 'EditProfile_invalid_last_name_try_again' };
  if (!inputValidator('PHONE_CODE', form.isdCode))
    return { isdCode: 'EditProfile_invalid_country_code_try_again' };
  if (!isNumberOf(form.country, form.phoneNumber))
    return { phoneNumber: 'EditProfile_invalid_phone_number_try_again' };
  return undefined;
};

/** What the server is sent. The address is none of the form's, but it would be lost without it. */
export const profileBody = ({ country, ...fields }: ProfileForm, address?: string) =>
  Object.fromEntries(
    Object.entries({ ...fields, ...(address !== undefined && { address }) }).map(
      ([name, value]) => [name, value.trim()],
    ),
  );
