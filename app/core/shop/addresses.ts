import type { ServerAddress, User } from '@/core/records/User';

export const isInCurrentCountry = ({ country }: ServerAddress, countryCode: string) =>
  country?.toUpperCase() === countryCode.toUpperCase();

interface SavedAddress extends ServerAddress {
  readonly isDefault?: boolean;
}

/** The saved addresses that can be shipped to, the preferred one first. */
export const getAddressesInCurrentCountry = (
  { defaultShippingAddress: preferred, shippingAddresses }: User,
  countryCode: string,
): {
  readonly defaultShippingAddress: ServerAddress;
  readonly shippingAddresses: readonly SavedAddress[];
} => {
  if (!preferred) return { defaultShippingAddress: {}, shippingAddresses: [] };
  const others = (shippingAddresses ?? []).filter(
    (address) => isInCurrentCountry(address, countryCode) && address._id !== preferred._id,
  );
  return isInCurrentCountry(preferred, countryCode)
    ? {
        defaultShippingAddress: preferred,
        shippingAddresses: [{ ...preferred, isDefault: true }, ...others],
      }
    : { defaultShippingAddress: {}, shippingAddresses: others };
};

const postcodes: Readonly<Record<string, RegExp>> = {
  ID: /^\d{5}$/,
  JP: /^\d{7}$/,
  MY: /^\d{5}$/,
  SG: /^\d{6}$/,
  TH: /^\d{5}$/,
  // The three digits of a district, or with the two or three that name the street.
  TW: /^\d{3}(\d{2,3})?$/,
  VN: /^\d{5,6}$/,
};

export const validatePostcode = (postcode: string, countryCode: string): boolean =>
  (postcodes[countryCode.toUpperCase()] ?? /^\d+$/).test(postcode);
