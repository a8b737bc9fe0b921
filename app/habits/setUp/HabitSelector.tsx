import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { fieldLook } from '@/components/fields/formFieldLook';
import { TextField } from '@/components/fields/TextField';
import { FailedState } from '@/components/loading/FailedState';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { showToast } from '@/core/messages/showToast';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { CatalogueHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { isActive, isCustom, MOST_ACTIVE_HABITS } from '../habitRules';
import { getHabitsList } from '../requests';
import { SetUpFrame } from '../SetUpFrame';
import { HabitListItem } from './HabitListItem';

const LONGEST_DESCRIPTION = 120;
const TOAST_STAYS = 1500;

export const HabitSelector = ({ navigation, route }: ScreenProps<'HabitSelector'>) => {
  const catalogue = useLoad(getHabitsList, []);
  const known = useAppSelector((state) => state.habit.habits);
  // As the screen opened: a save that failed halfway adds the chosen habits to the known ones.
  const [activeCount] = useState((route.params?.activeHabits ?? known.filter(isActive)).length);
  const [selection, setSelection] = useState<readonly CatalogueHabit[]>([]);
  const [expandedId, setExpandedId] = useState<Id>();
  const [customText, setCustomText] = useState('');

  const totalHabitCount = activeCount + selection.length;
  const isCustomChosen = selection.some(isCustom);
  const isChosen = (habit: CatalogueHabit) => selection.some(({ _id }) => _id === habit._id);

  const checkHabitLimitReached = () => totalHabitCount >= MOST_ACTIVE_HABITS;
  const choose = (habit: CatalogueHabit) => {
    if (isChosen(habit)) setSelection(selection.filter(({ _id }) => _id !== habit._id));
    else if (!checkHabitLimitReached()) setSelection([...selection, habit]);
    else
      showToast(
        { type: 'default', content: translations.maximum_active_habit_count_reached },
        TOAST_STAYS,
      );
  };

  const goOn = () =>
    navigation.navigate('HabitReminder', {
      habits: selection,
      customHabitDescription: customText,
      totalHabitCount,
    });

  const habitListItem = (habit: CatalogueHabit) => (
    <HabitListItem
      key={habit._id}
      habit={habit}
      isChosen={isChosen(habit)}
      isExpanded={habit._id === expandedId}
      onChoose={() => choose(habit)}
      onExpand={() => setExpandedId(habit._id === expandedId ? undefined : habit._id)}
    />
  );

  const isLoading = catalogue.status === 'loading';
  return (
    <SetUpFrame title={translations.get_started} isLoading={isLoading}>
      <Text accessibilityRole="header" style={typography.heading}>
        {translations.choose_your_habit}
      </Text>
      {isLoading ? (
        <View style={styles.list}>
          <CustomSkeleton customStyle={styles.placeholder} />
          <CustomSkeleton customStyle={styles.placeholder} />
        </View>
      ) : (
        <>
          <View style={styles.list}>
            {catalogue.status === 'failed' && <FailedState onTryAgain={catalogue.reload} />}
            {catalogue.body?.data.map(habitListItem)}
            {isCustomChosen && (
              <TextField
                value={customText}
                onChangeValue={setCustomText}
                placeholder={translations.custom_habit_description_placeholder}
                placeholderTextColor={Colors.COMET}
                maximumlength={LONGEST_DESCRIPTION}
                boxStyle={fieldLook.box}
                focusedStyle={fieldLook.focusedBox}
                textInputStyle={fieldLook.text}
              />
            )}
          </View>
          <View>
            <ActionButton
              text={translations.next}
              disabled={selection.length === 0 || (isCustomChosen && customText === '')}
              onPress={goOn}
            />
            <View style={styles.link}>
              <TextLink
                isAccented
                text={translations.for_more_info}
                onPress={() => navigation.push('Habits', { comingFrom: 'HabitSelector' })}
              />
            </View>
          </View>
        </>
      )}
    </SetUpFrame>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 8 },
  placeholder: { height: 52, borderRadius: 12 },
  link: { alignSelf: 'center' },
});
