import { memo, use, useMemo, useRef, useState } from 'react';
import { FlatList, Platform, Pressable, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/buttons/CloseButton';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { getLanguage, translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH, moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';
import { TickIcon } from '@/components/icons/TickIcon';
import { useReducedMotion } from '@/components/layout/motion';
import { useAppWindow } from '@/components/layout/useAppWindow';

import { CustomTextInputWithIcon } from '../CustomTextInputWithIcon';
import { typography } from '../../text/typography';
import type { Country } from './Country';
import { findCountries, listCountries } from './countryList';
import type { CountryRow } from './countryList';
import { flagStyle } from './flagStyle';
import { LetterIndex } from './LetterIndex';

type Props = {
  chosenCode?: string;
  onSelect: (country: Country) => void;
  /** After a choice too. */
  onClose: () => void;
};

/** A page with all countries to choose from. It shows as long as it is drawn. */
export const CountryPicker = ({ chosenCode = '', onSelect, onClose }: Props) => {
  const insets = use(SafeAreaInsetsContext);
  const isMotionReduced = useReducedMotion();
  const { fontScale } = useAppWindow();
  const rowHeight = Math.round(moderateScale(52) * Math.max(1, fontScale));

  const list = useRef<FlatList<CountryRow>>(null);
  const isPlaced = useRef(false);
  const [wanted, setWanted] = useState('');
  const language = getLanguage();
  const countries = useMemo(() => listCountries(language), [language]);
  const found = useMemo(() => findCountries(countries, wanted), [countries, wanted]);
  const letters = useMemo(() => [...new Set(countries.map(({ letter }) => letter))], [countries]);

  const scrollTo = (index: number, animated = false) =>
    list.current?.scrollToOffset({ offset: Math.max(0, index) * rowHeight, animated });

  const choose = ({ cca2, callingCode }: Country) => {
    onSelect({ cca2, callingCode });
    onClose();
  };

  return (
    <Modal animationType={isMotionReduced ? 'none' : 'slide'} onRequestClose={onClose}>
      <KeyboardRoom style={[styles.page, { paddingTop: insets?.top }]}>
        <StatusBar barStyle="dark-content" />
        <View style={styles.header}>
          <Text role="heading" style={typography.heading}>
            {translations.country}
          </Text>
          <CloseButton onPress={onClose} style={styles.close} />
        </View>
        <CustomTextInputWithIcon
          value={wanted}
          onChangeValue={(text) => {
            setWanted(text);
            scrollTo(0);
          }}
          placeholder={translations.search}
          autoCapitalize="none"
          buttonStyle={styles.search}
        />
        <View style={styles.body}>
          <FlatList
            ref={list}
            // TalkBack scrolls on to the next row only in what Android knows as a list.
            role={Platform.OS === 'web' ? 'radiogroup' : undefined}
            aria-label={translations.country}
            data={found}
            keyExtractor={({ cca2 }) => cca2}
            renderItem={({ item }) => (
              <CountryLine
                country={item}
                isChosen={item.cca2 === chosenCode}
                height={rowHeight}
                choose={choose}
              />
            )}
            getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
            initialNumToRender={16}
            keyboardShouldPersistTaps="handled"
            // A browser takes every scroll for a drag, even that to the top with each letter.
            keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
            // What is chosen stands a little below the top, so that one sees where the list is.
            onLayout={() => {
              if (isPlaced.current) return;
              isPlaced.current = true;
              scrollTo(countries.findIndex(({ cca2 }) => cca2 === chosenCode) - 2);
            }}
            ListEmptyComponent={<Text style={styles.nothing}>{translations.no_items}</Text>}
            contentContainerStyle={{ paddingBottom: insets?.bottom }}
          />
          {wanted === '' && (
            <LetterIndex
              letters={letters}
              onReach={(reached) =>
                scrollTo(countries.findIndex(({ letter }) => letter === reached))
              }
            />
          )}
        </View>
      </KeyboardRoom>
    </Modal>
  );
};

type LineProps = {
  country: CountryRow;
  isChosen: boolean;
  height: number;
  choose: (country: Country) => void;
};

const CountryLine = memo(
  ({ country, isChosen, height, choose }: LineProps) => {
    const code = country.callingCode.map((digits) => `+${digits}`).join(' ');
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={`${country.name} ${code}`}
        onPress={() => choose(country)}
        style={({ pressed }) => [styles.row, { height }, (isChosen || pressed) && styles.marked]}
      >
        <Text style={[styles.flag, flagStyle]}>{country.flag}</Text>
        <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
          {country.name}
        </Text>
        <Text style={styles.code}>{code}</Text>
        <View style={styles.tick}>
          {isChosen && <TickIcon width={moderateScale(16)} color={Colors.LIGHT_BLUE} />}
        </View>
      </Pressable>
    );
  },
  (one, other) =>
    one.country === other.country && one.isChosen === other.isChosen && one.height === other.height,
);
CountryLine.displayName = 'CountryLine';

const styles = ScaledSheet.create({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    backgroundColor: Colors.WHITE,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: '20@ms',
    paddingBottom: '12@ms',
    paddingHorizontal: '20@ms',
  },
  close: { padding: '4@ms' },
  search: {
    minHeight: '44@ms',
    marginHorizontal: '20@ms',
    marginBottom: '8@ms',
    paddingHorizontal: '14@ms',
    borderColor: Colors.GRAY_90,
    borderRadius: '22@ms',
    backgroundColor: Colors.SNOW,
  },
  body: { flex: 1, flexDirection: 'row' },
  row: { flexDirection: 'row', alignItems: 'center', gap: '12@ms', paddingLeft: '20@ms' },
  marked: { backgroundColor: Colors.ALICE_BLUE_4 },
  flag: { fontSize: '22@ms', lineHeight: '28@ms' },
  name: {
    flex: 1,
    ...typography.body,
  },
  chosenName: { fontFamily: fonts.PRIMARY_FONT_MEDIUM },
  code: {
    ...typography.body,
    fontVariant: ['tabular-nums'],
    color: Colors.COMET,
  },
  tick: { width: '28@ms' },
  nothing: {
    padding: '40@ms',
    ...typography.body,
    textAlign: 'center',
    color: Colors.COMET,
  },
});
