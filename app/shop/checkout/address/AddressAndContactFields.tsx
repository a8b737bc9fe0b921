import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { Load } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';

import { CONTACT_INFO_FIELDS, getAddressFields } from './addressFields';
import { AddressInput } from './AddressInput';
import { hasAreaField } from './places';
import type { VnPlaces } from './places';
import type { Addresses } from './useAddresses';

type Props = {
  addresses: Addresses;
  /** Of Vietnam's lists, without which its form cannot be filled. */
  places: Load<VnPlaces>;
};

/** The one form for shipping, billing and the edit window: it shows the address being edited. */
export const AddressAndContactFields = ({ addresses, places }: Props) => {
  const { countryCode, edited, errors, onChangeText, onInputBlur } = addresses;
  const shared = { countryCode, details: edited, errors, onChangeText, onInputBlur };
  return (
    <View style={styles.form}>
      {places.status === 'loading' && (
        <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
      )}
      {places.status === 'failed' && (
        <LoadFailure
          message={translations.something_wrong}
          onTryAgain={() => void places.reload()}
        />
      )}
      <AddressInput
        {...shared}
        fields={getAddressFields(countryCode)}
        hasArea={hasAreaField(edited)}
        vnAddressList={places.body}
      />
      <Text role="heading" style={[typography.section, styles.heading]}>
        {translations.whats_your_contact_info}
      </Text>
      <AddressInput {...shared} fields={CONTACT_INFO_FIELDS} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { gap: 16 }, heading: { marginTop: 8 } });
