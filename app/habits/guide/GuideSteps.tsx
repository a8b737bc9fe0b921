import { StyleSheet, Text, View } from 'react-native';

import { AddIcon } from '@/components/icons/AddIcon';
import { CurvedArrowIcon } from '@/components/icons/CurvedArrowIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { UserHabit } from '@/core/records/Habit';
import { translations } from '@/localization/translations';

import { CARD_PADDING, CHECK_SIZE } from '../card/cardStyles';
import { HabitCard } from '../card/HabitCard';
import { habitStyles } from '../habitStyles';

export const ADD_ICON_SIZE = 32;

const ARROW_SIZE = 56;
/** How far the arrow's tip lies from the nearer side of its box. */
const TIP = (ARROW_SIZE * 7) / 24;

type HintProps = {
  text: string;
  points: 'up' | 'down';
  /** The tip stands `inset` from this side. */
  side: 'left' | 'right';
  inset: number;
};

const Hint = ({ text, points, side, inset }: HintProps) => {
  const isLeft = side === 'left';
  return (
    <View style={points === 'up' && styles.arrowFirst}>
      <Text style={[typography.section, typography.onDark, { textAlign: side }]}>{text}</Text>
      <View
        style={{
          alignSelf: isLeft ? 'flex-start' : 'flex-end',
          marginHorizontal: inset - TIP,
          transform: [{ scaleX: isLeft ? 1 : -1 }, { scaleY: points === 'up' ? 1 : -1 }],
        }}
      >
        <CurvedArrowIcon width={ARROW_SIZE} color={Colors.WHITE} />
      </View>
    </View>
  );
};

const sample = (): UserHabit => ({
  _id: 'sample',
  habit: { title: translations.show_more_gratitude },
  streakCount: 14,
});

const CheckInHint = () => (
  <Hint
    text={translations.check_in}
    points="down"
    side="right"
    inset={CARD_PADDING + CHECK_SIZE / 2}
  />
);

const ProgressHint = () => (
  <Hint text={translations.track_your_progress} points="up" side="left" inset={56} />
);

/** The first two steps keep room for each other's hint, so that the card stays where it is. */
const CardBetweenHints = ({ guide }: { guide: 'GUIDE_1' | 'GUIDE_2' }) => {
  const shownAt = (step: typeof guide) =>
    step === guide ? {} : { 'aria-hidden': true, style: styles.unseen };
  return (
    <View style={styles.centred}>
      <View {...shownAt('GUIDE_1')}>
        <CheckInHint />
      </View>
      <HabitCard habitData={sample()} guide={guide} />
      <View {...shownAt('GUIDE_2')}>
        <ProgressHint />
      </View>
    </View>
  );
};

export const Step1 = () => <CardBetweenHints guide="GUIDE_1" />;

export const Step2 = () => <CardBetweenHints guide="GUIDE_2" />;

export const Step3 = () => (
  <View style={styles.centred}>
    <Hint text={translations.click_on_habit} points="down" side="left" inset={56} />
    <HabitCard habitData={sample()} guide="GUIDE_3" habitExpanded />
  </View>
);

/** `top` is where the dashboard's own button stands, from the top of this step. */
export const Step4 = ({ top }: { top: number }) => (
  <View style={[styles.fromTop, { paddingTop: Math.max(0, top) }]}>
    <View testID="guide-add-icon" style={[habitStyles.addButton, styles.addIcon]}>
      <AddIcon width={ADD_ICON_SIZE} />
    </View>
    <Hint text={translations.add_more_habits} points="up" side="right" inset={13} />
  </View>
);

export const Step5 = () => (
  <View style={styles.centred}>
    <Hint text={translations.once_you_have_reached} points="down" side="left" inset={56} />
    <HabitCard habitData={sample()} guide="GUIDE_5" status="completed" />
  </View>
);

const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center' },
  fromTop: { flexGrow: 1 },
  arrowFirst: { flexDirection: 'column-reverse' },
  unseen: { opacity: 0 },
  addIcon: { alignSelf: 'flex-end' },
});
