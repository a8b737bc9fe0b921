import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

import { CustomCalendar } from '@/components/calendar/CustomCalendar';
import { useNativeDriver, useReducedMotion } from '@/components/layout/motion';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { GuideStep } from '@/core/navigation/guideSteps';
import type { UserHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import { translations } from '@/localization/translations';

import type { CardStatus } from '../habitRules';
import { getHabitLogs } from '../requests';
import { marksOf } from './calendarMarks';
import type { Marks } from './calendarMarks';
import { CardFace } from './CardFace';
import { CARD_PADDING, cardStyles } from './cardStyles';
import { useCheckIn } from './useCheckIn';

type Props = {
  habitData: UserHabit;
  status?: CardStatus;
  /** Any step makes the card a sample, which reacts to nothing. */
  guide?: GuideStep;
  habitExpanded?: boolean;
  setExpandedHabitId?: (id: Id | undefined) => void;
  /** Decides on the reminders, a moment after a check-in. */
  handleHabitNotifications?: () => unknown;
  showConfetti?: (isShown: boolean) => void;
};

const refusals = {
  already_checked: 'you_have_checked_in',
  not_started: 'habit_tracking_begins_tomorrow',
} as const;

/** An opacity that rises anew whenever the face changes. */
const useAppearance = (face: string) => {
  const isMotionReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    opacity.setValue(0.5);
    const duration = isMotionReduced ? 0 : 500;
    const animation = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [face, isMotionReduced, opacity]);
  return opacity;
};

export const HabitCard = ({
  habitData,
  status = 'active',
  guide = 'EMPTY',
  habitExpanded = false,
  setExpandedHabitId,
  ...handlers
}: Props) => {
  const isSample = guide !== 'EMPTY';
  const [marks, setMarks] = useState<Marks>({});
  const { checkState, isSending, markHabitProgress } = useCheckIn(habitData, {
    ...handlers,
    onReset: () => habitExpanded && setExpandedHabitId?.(undefined),
  });
  const opacity = useAppearance(checkState);

  const handleExpandPress = async () => {
    const { _id, createdAt = '' } = habitData;
    setExpandedHabitId?.(habitExpanded ? undefined : _id);
    if (habitExpanded) return;
    const answer = await getHabitLogs(_id, createdAt, new Date().toISOString());
    if (isBody(answer)) setMarks(marksOf(answer.data, new Date()));
  };

  if (checkState !== 'not_checked')
    return (
      <Animated.View style={[cardStyles.card, cardStyles.completed, { opacity }]}>
        <AlertBox words={translations[refusals[checkState]]} style={cardStyles.row}>
          <Text style={[typography.strong, styles.message]}>
            {translations[refusals[checkState]]}
          </Text>
        </AlertBox>
      </Animated.View>
    );

  return (
    <Animated.View
      pointerEvents={isSample ? 'none' : 'auto'}
      style={[cardStyles.card, cardStyles[isSample ? 'sample' : status], { opacity }]}
    >
      <CardFace
        habit={habitData}
        status={status}
        guide={guide}
        isExpanded={habitExpanded}
        isCheckingIn={isSending}
        onExpand={handleExpandPress}
        onCheckIn={markHabitProgress}
      />
      {habitExpanded && (
        <CustomCalendar markedDates={isSample ? undefined : marks} customStyle={styles.calendar} />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  message: { flex: 1, textAlign: 'center' },
  calendar: {
    marginHorizontal: CARD_PADDING,
    paddingBottom: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.GRAY_76,
  },
});
