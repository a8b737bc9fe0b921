import { StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { typography } from '@/components/text/typography';
import type { ServerAddress } from '@/core/records/User';
import { translations } from '@/localization/translations';

import { ChoiceTile } from '../sections/ChoiceTile';

type Props = {
  /** "add" is the tile for a new address. */
  type?: 'add';
  address?: ServerAddress;
  isSelected: boolean;
  handleCardPress: (address: ServerAddress) => void;
  handleEditPress?: () => void;
};

export const AddressCard = ({
  type,
  address = {},
  isSelected,
  handleCardPress,
  handleEditPress,
}: Props) => {
  const choose = () => handleCardPress(address);
  if (type === 'add')
    return (
      <ChoiceTile isSelected={isSelected} onPress={choose}>
        <PlusIconBlack width={20} />
        <Text style={isSelected ? typography.smallStrong : typography.small}>
          {translations.saved_address_add_new_address}
        </Text>
      </ChoiceTile>
    );

  const { firstName, lastName, city, district, ward, street1, isdCode, phoneNumber } = address;
  const lines = [city, district, ward, street1, [isdCode, phoneNumber].join(' ')].filter(Boolean);
  return (
    <View>
      <ChoiceTile isSelected={isSelected} onPress={choose}>
        <View style={styles.lines}>
          <Text style={typography.smallStrong}>{[firstName, lastName].join(' ')}</Text>
          <Text style={isSelected ? typography.small : typography.note}>{lines.join('\n')}</Text>
        </View>
      </ChoiceTile>
      {/* Over the card, not in it: a screen reader finds no control inside another. */}
      <View style={styles.edit}>
        <TextLink text={translations.edit} disabled={!isSelected} onPress={handleEditPress} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 4, paddingRight: 64 },
  edit: { position: 'absolute', top: 4, right: 16 },
});
