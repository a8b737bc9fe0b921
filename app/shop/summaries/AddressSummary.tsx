import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { countryList, ZIPCODE_EXCLUDED_COUNTRIES } from '@/core/constants/countries';
import type { ServerAddress } from '@/core/records/User';
import { ADDRESS_TITLE, ADDRESS_TYPES } from '@/core/shop/shopConstants';
import { capitalizeWords, formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { purchaseLook as look } from './purchaseLook';

type Props = {
  address: ServerAddress;
  context?: (typeof ADDRESS_TYPES)[keyof typeof ADDRESS_TYPES];
  showAddressTitle?: boolean;
  deliveryCharge?: number;
  currencyCode?: string;
};

export const joinWords = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

const postalLines = ({
  firstName,
  lastName,
  street1,
  ward,
  area,
  district,
  city,
  country = '',
  zip,
}: ServerAddress) => {
  const code = country.toUpperCase();
  const lastLine = joinWords(
    countryList.find(({ id }) => id === code)?.value,
    ZIPCODE_EXCLUDED_COUNTRIES.includes(code) ? undefined : zip,
  );
  return [joinWords(firstName, lastName), street1, ward, area, district, city, lastLine].filter(
    Boolean,
  );
};

export const AddressSummary = ({
  address,
  context = ADDRESS_TYPES.Shipping,
  showAddressTitle = true,
  deliveryCharge = 0,
  currencyCode,
}: Props) => {
  const isShipping = context === ADDRESS_TYPES.Shipping;
  const charge =
    deliveryCharge === 0 ? translations.free : formatCurrency(deliveryCharge, currencyCode);
  return (
    <View style={look.group}>
      {isShipping && (
        <Text style={typography.smallStrong}>{`${translations.delivery}: ${charge}`}</Text>
      )}
      <View style={look.lines}>
        {showAddressTitle && (
          <Text style={typography.smallStrong}>
            {translations[ADDRESS_TITLE[isShipping ? 'Shipping' : 'Billing']]}
          </Text>
        )}
        <Text style={typography.small}>{capitalizeWords(postalLines(address).join('\n'))}</Text>
      </View>
      <View>
        <Text style={typography.small}>{joinWords(address.isdCode, address.phoneNumber)}</Text>
        <Text style={typography.small}>{address.email}</Text>
      </View>
    </View>
  );
};
