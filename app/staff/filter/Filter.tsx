import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { DropDown } from '@/components/fields/DropDown';
import { Page } from '@/components/layout/Page';
import { Colors } from '@/core/constants/Colors';
import { countryList } from '@/core/constants/countries';
import { pressBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { PatientFilter } from '@/core/records/Patient';
import { today } from '@/core/time/days';
import { translations } from '@/localization/translations';

import { CustomBigButton } from '../components/CustomBigButton';
import { NavigationHeader } from '../components/NavigationHeader';
import { applyFilters } from '../list/openLists';
import { ACCENT } from '../staffLook';
import { CustomSlider } from './CustomSlider';
import { DateRange } from './DateRange';
import { EmployeeField, ROWS_HEIGHT } from './EmployeeField';
import { filterOf, formOf, NO_FILTER } from './filterForm';
import type { FilterForm } from './filterForm';
import { PhotoChoice } from './PhotoChoice';
import { TickRow } from './TickRow';

const countries = countryList.map(({ id, value }) => ({ id, option: value }));

export const Filter = ({ navigation, route }: ScreenProps<'Filter'>) => {
  const [form, setForm] = useState(() => formOf({ ...NO_FILTER, ...route.params }, today()));
  const [isCountryOpen, setIsCountryOpen] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const change = (changes: Partial<FilterForm>) =>
    setForm((current) => ({ ...current, ...changes }));

  const handBack = (filter: PatientFilter) => {
    // A second press must not close the list too.
    if (!navigation.isFocused()) return;
    applyFilters(filter);
    navigation.goBack();
  };

  const slider = (name: 'current_stage' | 'day', title: string, maximum: number) => (
    <View>
      <TickRow
        title={title}
        isTicked={form[name].isTicked}
        onChange={(isTicked) => change({ [name]: { ...form[name], isTicked } })}
      />
      <CustomSlider
        label={title}
        minimumValue={1}
        maximumValue={maximum}
        value={form[name].value}
        onChange={(value) => change({ [name]: { ...form[name], value } })}
      />
    </View>
  );
  const range = (name: 'patient_visited' | 'last_photo' | 'start_date', title: string) => (
    <DateRange title={title} range={form[name]} onChange={(days) => change({ [name]: days })} />
  );
  const tick = (name: 'unread_messages' | 'flagged_patients', title: string) => (
    <TickRow title={title} isTicked={form[name]} onChange={(isOn) => change({ [name]: isOn })} />
  );

  return (
    <Page
      scrollView={scrollView}
      belowField={ROWS_HEIGHT + 32}
      header={<NavigationHeader text={translations.filter} leftIcon onPress={pressBack} />}
    >
      <View style={styles.form}>
        {slider('current_stage', translations.current_aligner, 14)}
        {slider('day', translations.current_day, 7)}
        <PhotoChoice
          value={form.photo_uploaded ?? 'ALL'}
          onChange={(photo_uploaded) => change({ photo_uploaded })}
        />
        {range('patient_visited', translations.patient_visited_app)}
        {range('last_photo', translations.last_photo_uploaded)}
        {range('start_date', translations.start_date)}
        <View>
          {tick('unread_messages', translations.incoming_unread_messages)}
          {tick('flagged_patients', translations.flagged_patients)}
        </View>
        <DropDown
          items={countries}
          placeholder="country"
          accessibilityLabel={form.country ? translations.country : undefined}
          selectedItem={countries.find(({ id }) => id === form.country)?.option}
          isDropdownVisible={isCountryOpen}
          toggleDropdown={() => setIsCountryOpen(!isCountryOpen)}
          onSelectItem={({ key }) => change({ country: String(key) })}
        />
        <EmployeeField
          employee={form.employee}
          onChoose={(employee) => change({ employee })}
          // A phone makes room for them as its keyboard comes.
          onRowsShown={() => Platform.OS === 'web' && scrollView.current?.scrollToEnd()}
        />
        <View style={styles.buttons}>
          <CustomBigButton
            text={translations.apply_filters}
            backgroundColor={ACCENT}
            textColor={Colors.WHITE}
            activeOpacity={0.8}
            onPress={() => handBack(filterOf(form))}
          />
          <ActionButton
            kind="plain"
            text={translations.reset_filters}
            onPress={() => handBack(NO_FILTER)}
          />
        </View>
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 20 },
  buttons: { gap: 8, marginTop: 8 },
});
