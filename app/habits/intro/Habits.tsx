import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { HabitImageOne } from '@/components/icons/HabitImageOne';
import { HabitImageTwo } from '@/components/icons/HabitImageTwo';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { SetUpFrame } from '../SetUpFrame';

const Question = ({ question, children }: { question: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Text accessibilityRole="header" style={typography.section}>
      {question}
    </Text>
    <Text style={typography.body}>{children}</Text>
  </View>
);

const howItWorks = () =>
  [
    translations.hacking_answer_21,
    '',
    translations.hacking_answer_22,
    translations.hacking_answer_23,
    translations.hacking_answer_24,
    translations.hacking_answer_25,
    '',
    translations.hacking_answer_26,
  ].join('\n');

/** Explains how a habit is built on brushing one's teeth. */
export const Habits = ({ navigation, route }: ScreenProps<'Habits'>) => {
  const isOverSelector = route.params.comingFrom === 'HabitSelector';
  // Without habits the dashboard would only lead to the video again.
  const isSetUp = useAppSelector(
    ({ auth: { user }, habit }) =>
      Boolean(user.habitReminderTimeAM && user.habitReminderTimePM) && habit.habits.length > 0,
  );

  // Never back to the video.
  useBack(
    () => (isSetUp ? navigateTo('MyHabits') : navigateTo('Profile', { screen: 'MyProfile' })),
    !isOverSelector,
  );

  const getStarted = () => {
    if (isSetUp) navigateTo('MyHabits');
    // Navigating there would replace the selector's params.
    else if (isOverSelector) navigation.goBack();
    else navigateTo('HabitSelector');
  };

  return (
    <SetUpFrame title={translations.habit_hacking}>
      <Question question={translations.hacking_question_1}>
        {translations.hacking_answer_1}
      </Question>
      <View style={styles.picture}>
        <HabitImageOne />
      </View>
      <Question question={translations.hacking_question_2}>{howItWorks()}</Question>
      <View style={styles.picture}>
        <HabitImageTwo />
      </View>
      <Question question={translations.hacking_question_3}>
        {translations.hacking_answer_3}
      </Question>
      <Text style={[typography.strong, styles.ready]}>{translations.ready_to_start}</Text>
      <ActionButton text={`${translations.get_started}!`} onPress={getStarted} />
    </SetUpFrame>
  );
};

const styles = StyleSheet.create({
  question: { gap: 8 },
  picture: {
    alignItems: 'center',
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE,
  },
  ready: { marginBottom: -12, textAlign: 'center' },
});
