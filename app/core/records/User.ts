import { ROLES } from '@/core/constants/kinds';

import { idText } from './Id';
import { fieldOf } from './readRecord';
import { flag, listReader, recordReader, text } from './recordReader';
import type { Read, RecordIn } from './recordReader';

export const readServerAddress = recordReader('ServerAddress', {
  _id: text,
  firstName: text,
  lastName: text,
  street1: text,
  zip: text,
  country: text,
  city: text,
  area: text,
  district: text,
  ward: text,
  email: text,
  isdCode: text,
  phoneNumber: text,
});

export interface ServerAddress extends Omit<
  RecordIn<typeof readServerAddress>,
  'area' | 'district' | 'ward'
> {
  /** Null, where it is sent, for a place that an edit has emptied. */
  readonly area?: string | null;
  readonly district?: string | null;
  readonly ward?: string | null;
  /** Only sent: the address is to become the preferred one. */
  readonly default?: boolean;
}

const readBankDetails = recordReader('BankDetails', {
  name: text,
  /** In Hong Kong the code of the bank. */
  bankName: text,
  bankAccountName: text,
  bankAccountNumber: text,
  updatedBy: text,
});

const readReferralAddress = recordReader('ReferralAddress', {
  street1: text,
  zip: text,
  phoneNumber: text,
  country: text,
  updatedBy: text,
});

const readProfile = recordReader('User', {
  /** A text, by which what the device keeps finds its person again. */
  id: idText,
  email: text,
  fullName: text,
  firstName: text,
  lastName: text,
  appFirstName: text,
  appLastName: text,
  isdCode: text,
  phoneNumber: text,
  countryId: text,
  countryName: text,
  language: text,
  crmCode: text,
  lineId: text,
  roles: listReader(text),
  tags: listReader(text),
  address: text,
  privacyAccepted: flag,
  syncedToMoEngage: flag,
  /** Where the account stands with the back-end. */
  status: text,
  /** True once the person has activated the warranty of a device. */
  isVidivUser: flag,
  /** Times of day as "HH:mm"; null until they are set. */
  habitReminderTimeAM: text,
  habitReminderTimePM: text,
  defaultShippingAddress: readServerAddress,
  shippingAddresses: listReader(readServerAddress),
  bankDetails: readBankDetails,
  referralAddress: readReferralAddress,
});

/** The profile. Signed out it holds only empty names; `id` tells whether there is a person. */
export interface User extends RecordIn<typeof readProfile> {
  /** The id where it came as a number: requests that hold it send it back so. */
  readonly sentId?: number;
}

export const readUser: Read<User> = (sent) => {
  const user = readProfile(sent);
  const id = fieldOf(sent, 'id');
  return user && typeof id === 'number' ? { ...user, sentId: id } : user;
};

type Roles = Pick<User, 'roles'>;

export const isPatient = ({ roles }: Roles) => Boolean(roles?.includes(ROLES.PATIENT));

/** Doctors and the care team, who look after patients. */
export const isStaff = ({ roles }: Roles) =>
  Boolean(roles?.includes(ROLES.DOCTOR) || roles?.includes(ROLES.EMPLOYEE));
