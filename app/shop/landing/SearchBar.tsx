import { ActivityIndicator } from 'react-native';

import { CustomTextInputWithIcon } from '@/components/fields/CustomTextInputWithIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  searchInput?: string;
  onSearchInputChange?: (text: string) => void;
  loading?: boolean;
};

export const SearchBar = ({ searchInput, onSearchInputChange, loading = false }: Props) => (
  <CustomTextInputWithIcon
    value={searchInput}
    onChangeValue={onSearchInputChange}
    placeholder={translations.SearchBar_type_to_search}
    resultIcon={
      loading && <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
    }
    buttonStyle={styles.pill}
  />
);

const styles = ScaledSheet.create({
  pill: {
    minHeight: '44@ms',
    marginHorizontal: 20,
    borderColor: Colors.GRAY_80,
    borderRadius: 999,
  },
});
