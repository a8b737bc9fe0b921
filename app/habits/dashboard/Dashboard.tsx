import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { AddIcon } from '@/components/icons/AddIcon';
import { Page } from '@/components/layout/Page';
import { FailedState } from '@/components/loading/FailedState';
import { typography } from '@/components/text/typography';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { UserHabit } from '@/core/records/Habit';
import { translations } from '@/localization/translations';

import { CardPlaceholders } from '../card/CardPlaceholders';
import { cardStyles } from '../card/cardStyles';
import { HabitCard } from '../card/HabitCard';
import { ADD_ICON_SIZE } from '../guide/GuideSteps';
import { HabitsGuide } from '../guide/HabitsGuide';
import { useGuide } from '../guide/useGuide';
import {
  getHabitCardStatus,
  isActive,
  isCompleted,
  MOST_ACTIVE_HABITS,
  scheduleDayOf,
} from '../habitRules';
import { habitStyles } from '../habitStyles';
import { handleHabitNotifications } from '../reminders/scheduling';
import { CustomConfetti } from './CustomConfetti';
import { ReminderTile } from './ReminderTile';
import { useHabits } from './useHabits';

const openHome = () => navigateTo('NewHome', { screen: 'NewHome' });

export const Dashboard = ({ navigation, route }: ScreenProps<'MyHabits'>) => {
  const { comingFrom, reminderData } = route.params ?? {};
  const { habits, status, reload } = useHabits();
  const { isGuideVisible, currentGuide, ...guide } = useGuide();
  const addButtonPlace = useRef<ViewInstance>(null);
  const [isConfettiVisible, showConfetti] = useState(false);
  // The record itself, so that a new fetch closes its card.
  const [expanded, setExpanded] = useState<UserHabit>();

  const activeHabits = habits.filter(isActive);
  const completedHabits = habits.filter(isCompleted);
  const isLoading = status === 'loading';
  const isAllCompleted = !isLoading && activeHabits.length === 0 && completedHabits.length > 0;
  const isUnknown = status === 'failed' && habits.length === 0;

  const handleEditPress = () =>
    navigation.navigate('HabitReminder', {
      action: 'edit',
      activeHabits,
      comingFrom,
      scheduleDay: scheduleDayOf(activeHabits, new Date()),
      totalHabitCount: activeHabits.length,
    });

  const chooseHabit = () => navigation.navigate('HabitSelector', { activeHabits });

  const addButton =
    currentGuide === 'GUIDE_4' ? (
      <View ref={addButtonPlace} collapsable={false} style={habitStyles.addButton} />
    ) : (
      activeHabits.length < MOST_ACTIVE_HABITS && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translations.choose_your_habit}
          onPress={chooseHabit}
          style={habitStyles.addButton}
        >
          <AddIcon width={ADD_ICON_SIZE} />
        </TouchableOpacity>
      )
    );

  const activeCards = activeHabits.map((habit) => (
    <HabitCard
      key={habit._id}
      habitData={habit}
      status={getHabitCardStatus(habit, new Date())}
      habitExpanded={habit === expanded}
      setExpandedHabitId={(id) => setExpanded(habits.find(({ _id }) => _id === id))}
      handleHabitNotifications={() => handleHabitNotifications(activeHabits, habit)}
      showConfetti={showConfetti}
    />
  ));
  const completedCards = completedHabits.map((habit) => (
    <HabitCard key={habit._id} habitData={habit} status="completed" />
  ));

  return (
    <View style={styles.screen}>
      <Page isLoading={isLoading} onPressArrow={comingFrom === 'NewHome' ? openHome : undefined}>
        <View style={styles.content}>
          <View style={styles.row}>
            <Text accessibilityRole="header" style={[typography.heading, styles.heading]}>
              {translations.my_habits}
            </Text>
            <TextLink
              isAccented
              text={translations.how_it_work}
              onPress={() => navigation.navigate('OnBoardingWithMedia')}
            />
          </View>
          <View style={styles.row}>
            <Text accessibilityRole="header" style={[typography.section, styles.heading]}>
              {translations.current_habits}
            </Text>
            {currentGuide === 'EMPTY' && activeHabits.length > 0 && (
              <TextLink isAccented text={translations.edit} onPress={handleEditPress} />
            )}
            {(!isUnknown || isGuideVisible) && addButton}
          </View>
          {isUnknown && <FailedState onTryAgain={reload} />}
          <View style={[styles.cards, isConfettiVisible && styles.behindConfetti]}>
            {isLoading ? <CardPlaceholders /> : activeCards}
            {isAllCompleted && (
              <Pressable
                role="button"
                onPress={chooseHabit}
                style={({ pressed }) => [
                  cardStyles.card,
                  cardStyles.inactive,
                  cardStyles.row,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[typography.note, typography.centred, styles.heading]}>
                  {translations.add_more_habits}
                </Text>
              </Pressable>
            )}
          </View>
          {(isLoading || completedHabits.length > 0) && (
            <View style={[styles.cards, styles.completed]}>
              <Text accessibilityRole="header" style={typography.section}>
                {translations.completed_habit}
              </Text>
              {isLoading ? <CardPlaceholders /> : completedCards}
            </View>
          )}
        </View>
      </Page>
      {reminderData ? <ReminderTile reminder={reminderData} /> : null}
      {isGuideVisible && <HabitsGuide {...guide} addButtonPlace={addButtonPlace} />}
      <CustomConfetti show={isConfettiVisible} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: 8, paddingHorizontal: 20 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1 },
  cards: { gap: 12 },
  completed: { marginTop: 16 },
  pressed: { opacity: 0.7 },
  behindConfetti: { opacity: 0.3 },
});
