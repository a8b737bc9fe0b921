import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { DangerRedIcon } from '@/components/icons/DangerRedIcon';
import { TickFilledSmall } from '@/components/icons/TickFilledSmall';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { GuideStep } from '@/core/navigation/guideSteps';
import type { UserHabit } from '@/core/records/Habit';
import { translations } from '@/localization/translations';

import { daysSinceLastLog } from '../habitRules';
import type { CardStatus } from '../habitRules';
import { cardStyles, CHECK_SIZE } from './cardStyles';
import { HabitProgress } from './HabitProgress';

type Props = {
  habit: UserHabit;
  status: CardStatus;
  guide: GuideStep;
  isExpanded: boolean;
  isCheckingIn: boolean;
  onExpand: () => void;
  onCheckIn: () => void;
};

const tickColors: Record<CardStatus, string> = {
  active: Colors.PERSIAN_GREEN,
  inactive: Colors.PERSIAN_RED,
  completed: Colors.GRAY_76,
};

/** What a step of the guide fades, so that the part it explains stands out. */
const fadedParts: Partial<Record<GuideStep, Partial<Record<'title' | 'progress' | 'tick', true>>>> =
  {
    GUIDE_1: { title: true, progress: true },
    GUIDE_2: { tick: true },
    GUIDE_3: { progress: true, tick: true },
  };

/** A habit's title, its progress and its check-in button. */
export const CardFace = ({
  habit,
  status,
  guide,
  isExpanded,
  isCheckingIn,
  onExpand,
  onCheckIn,
}: Props) => {
  const title = habit.habit?.title ?? '';
  const faded = fadedParts[guide] ?? {};
  const reacts = guide === 'EMPTY' && status !== 'completed';

  const heading = (
    <>
      <Text
        style={[typography.strong, styles.title, titles[status], faded.title && styles.fadedText]}
      >
        {title}
      </Text>
      {status !== 'completed' && (
        <View style={[!isExpanded && styles.closed, faded.title && styles.faded]}>
          <ChevronUpIcon width={14} />
        </View>
      )}
    </>
  );
  const tick = <TickFilledSmall width={CHECK_SIZE} color={tickColors[status]} />;

  return (
    <View style={cardStyles.row}>
      {status === 'inactive' && <DangerRedIcon width={22} style={styles.warning} />}
      <View style={cardStyles.texts}>
        {reacts ? (
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            onPress={onExpand}
            style={styles.header}
          >
            {heading}
          </TouchableOpacity>
        ) : (
          <View style={styles.header}>{heading}</View>
        )}
        <HabitProgress
          habitStatus={status}
          progress={status === 'inactive' ? daysSinceLastLog(habit, new Date()) : habit.streakCount}
          theme={faded.progress ? 'faded' : 'default'}
        />
      </View>
      {reacts ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${translations.update_progress}: ${title}`}
          aria-busy={isCheckingIn}
          onPress={onCheckIn}
          style={cardStyles.check}
        >
          {isCheckingIn ? <ActivityIndicator aria-hidden color={tickColors[status]} /> : tick}
        </TouchableOpacity>
      ) : (
        <View style={[cardStyles.check, faded.tick && styles.faded]}>{tick}</View>
      )}
    </View>
  );
};

const titles = StyleSheet.create({
  active: {},
  inactive: { color: Colors.PERSIAN_RED },
  completed: { textDecorationLine: 'line-through' },
});

const styles = StyleSheet.create({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: { flexShrink: 1 },
  closed: { transform: [{ rotate: '180deg' }] },
  warning: { position: 'absolute', left: -11 },
  faded: { opacity: 0.3 },
  fadedText: { color: Colors.SOLITUDE },
});
