import { marketOf } from '@/core/constants/markets';
import { countryOf } from '@/accounts/profile/profileForm';
import { whatsappNeededCountries } from '@/core/constants/countries';
import type { AlignerDetails } from '@/core/records/alignerDetails';
import { textOr } from '@/core/records/readRecord';
import type { UnknownRecord } from '@/core/records/readRecord';
import type { User } from '@/core/records/User';
import type { CountryDetails } from '@/core/store/storedRecords';
import { formattedEmail } from '@/core/validation/email';
import { inputValidator } from '@/core/validation/inputValidator';
import type { TextKey } from '@/localization/translations';

export type Contact = {
  name: string;
  /** As it was typed. */
  email: string;
  /** Without the calling code. */
  phone: string;
  /** With its "+". */
  phoneCode: string;
  /** The phone number's country. Japan is asked three questions more. */
  countryCode: string;
  occupation: string;
  prefecture: string;
};

export type Answers = {
  ageCategory: string;
  teethType: readonly string[];
  concerns: readonly string[];
  suggestion: string;
  preferredTiming: string;
};

export type ContactErrors = Partial<
  Record<'nameError' | 'emailError' | 'phoneCodeError' | 'mobileError' | 'mobileErrorJP', TextKey> &
    Record<'occupationError' | 'prefectureError', boolean>
>;

type Sources = {
  stored: UnknownRecord;
  lead: AlignerDetails;
  user: User;
  connection: CountryDetails;
};

const fullNameOf = ({ appFirstName, firstName, appLastName, lastName }: User) =>
  [appFirstName || firstName, appLastName || lastName].filter(Boolean).join(' ');

/** A lead without an answer holds a list of one empty text. */
const chosenOf = (stored: unknown, ofLead: readonly string[]) => {
  const values: readonly unknown[] = Array.isArray(stored) ? stored : ofLead;
  return values.map((value) => textOr(value, '')).filter(Boolean);
};

export const hasJapaneseZero = (countryCode: string, phone: string) =>
  countryCode === 'JP' && phone.startsWith('0');

/**
 * What is known already: from this device first, then from the account, where people correct their name
 * and number, and then from the lead.
 */
export const prefillOf = ({ stored, lead, user, connection }: Sources): Contact & Answers => {
  const kept = (name: string) => textOr(stored[name], '');
  const phone = kept('phone') || user.phoneNumber || lead.phoneNumber;
  const phoneCode =
    kept('phoneCode') || user.isdCode || lead.phoneISDCode || connection.ISDCode || '';
  const countryId = user.countryId || connection.countryCode;
  const countryCode =
    kept('countryCode') ||
    countryOf({ isdCode: phoneCode, phoneNumber: phone, countryId }, connection);
  return {
    name: kept('name') || fullNameOf(user) || lead.name,
    email: kept('email') || user.email || lead.email,
    // An account takes it either way.
    phone: hasJapaneseZero(countryCode, phone) ? phone.slice(1) : phone,
    phoneCode,
    countryCode,
    occupation: kept('occupation') || lead.occupation,
    prefecture: kept('city_of_residence') || lead.prefecture,
    ageCategory: kept('ageCategory') || lead.ageCategory,
    teethType: chosenOf(stored.teethType, lead.teethType),
    concerns: chosenOf(stored.concerns, lead.bracesConcern),
    suggestion: textOr(stored.suggestion, lead.customerConcern),
    preferredTiming: textOr(stored.preferredTiming, lead.preferredCallTimings),
  };
};

/** The first thing that is wrong; nothing when the details can be sent. */
export const findContactProblem = (contact: Contact): ContactErrors | undefined => {
  const { countryCode, phone } = contact;
  if (!inputValidator('NAME', contact.name)) return { nameError: 'invalid_name' };
  if (!inputValidator('EMAIL', contact.email)) return { emailError: 'invalid_email_only' };
  if (!inputValidator('PHONE_CODE', contact.phoneCode))
    return { phoneCodeError: 'invalid_country_code' };
  if (hasJapaneseZero(countryCode, phone)) return { mobileErrorJP: 'japan_invalid_number_error' };
  if (!inputValidator('MOBILE_NUMBER', phone, countryCode))
    return { mobileError: 'invalid_phone_number' };
  if (!marketOf(countryCode).hasLongAssessment) return undefined;
  if (!contact.occupation) return { occupationError: true };
  return contact.prefecture ? undefined : { prefectureError: true };
};

export const isUnanswered = ({ ageCategory, teethType, concerns }: Answers) =>
  !ageCategory || teethType.length === 0 || concerns.length === 0;

/** Answers and photos that were given under another address are somebody else's. */
export const hasEmailChanged = (email: string, earlier: readonly unknown[]) =>
  earlier.some((other) => typeof other === 'string' && other && formattedEmail(other) !== email);

const japanFieldsOf = ({ countryCode, occupation, prefecture }: Contact) =>
  marketOf(countryCode).hasLongAssessment
    ? { occupation, city_of_residence: prefecture }
    : undefined;

/** The contact details as a guest's device keeps them. */
export const getOBTData = (contact: Contact) => ({
  name: contact.name,
  email: formattedEmail(contact.email),
  countryCode: contact.countryCode,
  phoneCode: contact.phoneCode,
  phone: contact.phone,
  ...japanFieldsOf(contact),
});

/** The lead's contact record. A link may add its campaign, but has no say in who the person is. */
export const contactRecordOf = (contact: Contact, attributes: UnknownRecord) => {
  const phone = contact.phoneCode + contact.phone;
  const own = {
    name: contact.name,
    phone,
    email: formattedEmail(contact.email),
    phone_isd_code: contact.phoneCode,
    phone_number: contact.phone,
    ...japanFieldsOf(contact),
  };
  return {
    ...own,
    ...Object.fromEntries(Object.entries(attributes).filter(([name]) => !(name in own))),
    whatsapp_number: whatsappNeededCountries.includes(contact.countryCode) ? phone : undefined,
  };
};

export const getUserSmileData = (answers: Answers, email: string) => ({
  age_category: answers.ageCategory,
  describe_your_teeth: answers.teethType.join(';'),
  invisible_braces_concern: answers.concerns.join(','),
  treatment_goals: answers.suggestion,
  email,
  preferred_call_timings: answers.preferredTiming,
});
