import { idText } from './Id';
import { isRecord } from './readRecord';

export interface ServerAddress {
  readonly _id?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly street1?: string;
  readonly zip?: string;
  readonly country?: string;
  readonly city?: string;
  /** Null where an edit has emptied it. */
  readonly area?: string | null;
  readonly district?: string | null;
  readonly ward?: string | null;
  readonly email?: string;
  readonly isdCode?: string;
  readonly phoneNumber?: string;
  /** Only sent: the address is to become the preferred one. */
  readonly default?: boolean;
}

interface BankDetails {
  readonly name?: string;
  /** In Hong Kong the code of the bank. */
  readonly bankName?: string;
  readonly bankAccountName?: string;
  readonly bankAccountNumber?: string;
  readonly updatedBy?: string;
}

interface ReferralAddress {
  readonly street1?: string;
  readonly zip?: string;
  readonly phoneNumber?: string;
  readonly country?: string;
  readonly updatedBy?: string;
}

/** The profile. Signed out it holds only empty names; `id` tells whether there is a person. */
export interface User {
  readonly id?: string;
  readonly email?: string;
  readonly fullName?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly appFirstName?: string;
  readonly appLastName?: string;
  readonly isdCode?: string;
  readonly phoneNumber?: string;
  readonly countryId?: string;
  readonly countryName?: string;
  readonly language?: string;
  readonly crmCode?: string;
  readonly lineId?: string | null;
  readonly roles?: readonly string[];
  readonly tags?: readonly string[];
  readonly address?: string;
  readonly privacyAccepted?: boolean;
  readonly syncedToMoEngage?: boolean;
  /** Where the account stands with the back-end. */
  readonly status?: string;
  /** True once the person has activated the warranty of a device. */
  readonly isVidivUser?: boolean | null;
  /** Times of day as "HH:mm"; null until they are set. */
  readonly habitReminderTimeAM?: string | null;
  readonly habitReminderTimePM?: string | null;
  readonly defaultShippingAddress?: ServerAddress | null;
  readonly shippingAddresses?: readonly ServerAddress[];
  readonly bankDetails?: BankDetails | null;
  readonly referralAddress?: ReferralAddress | null;
}

const isUser = (value: unknown): value is User => isRecord(value);

export const readUser = (value: unknown): User | undefined =>
  isUser(value) ? { ...value, id: idText(value.id) } : undefined;
