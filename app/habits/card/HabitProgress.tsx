import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { STREAK_GOAL } from '../habitRules';
import type { CardStatus } from '../habitRules';

type Props = {
  habitStatus?: CardStatus;
  /** The streak; of an inactive habit, the days since its last check-in. */
  progress?: number;
  totalDays?: number;
  theme?: 'default' | 'faded';
};

export const HabitProgress = ({
  habitStatus,
  progress = 0,
  totalDays = STREAK_GOAL,
  theme = 'default',
}: Props) => {
  const isFaded = theme === 'faded';
  const label = [typography.small, isFaded && styles.fadedText];
  if (habitStatus === 'completed') return <Text style={label}>{translations.completed}</Text>;
  if (habitStatus === 'inactive')
    return (
      <Text style={[label, styles.inactive]}>
        {formatString(translations.inactive_habit_label, progress)}
      </Text>
    );
  if (progress === 0) return <Text style={label}>{translations.start}</Text>;

  return (
    <View style={styles.row}>
      <Text style={label}>{`${progress}/${totalDays} ${translations.days}`}</Text>
      <View style={styles.bar}>
        <View
          style={[styles.filled, { flex: isFaded ? totalDays : progress }, isFaded && styles.faded]}
        />
        <View style={{ flex: Math.max(0, totalDays - progress) }} />
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: {
    flex: 1,
    height: 8,
    flexDirection: 'row',
    borderRadius: 4,
    backgroundColor: Colors.SOLITUDE,
  },
  filled: { borderRadius: 4, backgroundColor: Colors.LIGHT_BLUE },
  faded: { backgroundColor: Colors.SOLITUDE },
  fadedText: { color: Colors.SOLITUDE },
  inactive: { ...typography.caption, color: Colors.PERSIAN_RED },
});
