import { Text, View } from 'react-native';

import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

const CARD_HEIGHT = moderateScale(124);

/** "21.4 hours / day". */
export const averageText = (hours: number | undefined) => {
  const unit =
    hours && hours <= 1 ? translations.Dashboard_WeeklyCalendar_hour : translations.hours;
  return `${hours ?? '--'} ${unit} / ${translations.Dashboard_WeeklyCalendar_day_small}`;
};

const adviceTo = (name: string) => {
  const text = formatString(translations.Dashboard_WeeklyCalendar_wearing_your_aligners_for, name);
  // Without a name it begins amid the sentence. A name stands as its owner writes it.
  return name ? text : text.charAt(0).toUpperCase() + text.slice(1);
};

type Props = {
  /** In hours; absent where it is not known. */
  day7Average: number | undefined;
  name?: string;
  isLoading: boolean;
};

export const WeekdaysSummaryCard = ({ day7Average, name = '', isLoading }: Props) =>
  isLoading ? (
    <CustomSkeleton customStyle={styles.skeleton} />
  ) : (
    <View style={styles.card}>
      <Text style={typography.small}>{translations.Dashboard_WeeklyCalendar_your_average}</Text>
      <Text style={typography.heading}>{averageText(day7Average)}</Text>
      <Text style={[typography.small, typography.quiet]}>{adviceTo(name)}</Text>
    </View>
  );

const styles = ScaledSheet.create({
  skeleton: { height: CARD_HEIGHT, borderRadius: '12@ms' },
  card: {
    minHeight: CARD_HEIGHT,
    gap: 4,
    padding: '16@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.SNOW,
  },
});
