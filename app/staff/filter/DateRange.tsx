import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { fieldLook } from '@/components/fields/formFieldLook';
import { typography } from '@/components/text/typography';
import { dateFormatWithMonthName } from '@/core/constants/dateFormats';
import { global_images } from '@/core/constants/global_images';
import { dayOf } from '@/core/time/days';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { staffLook } from '../staffLook';
import { DatePickerModal } from './DatePickerModal';
import type { DatePickerHandle } from './DatePickerModal';
import type { DayRange } from './filterForm';
import { TickRow } from './TickRow';

type FieldProps = { title: string; label: string; day: string; onChange: (day: string) => void };

const DayField = ({ title, label, day, onChange }: FieldProps) => {
  const picker = useRef<DatePickerHandle>(null);
  const text = formatDate(day, dateFormatWithMonthName);
  return (
    <View style={staffLook.fill}>
      <Pressable
        role="button"
        accessibilityHint={title}
        onPress={() => picker.current?.show(dayjs(day).toDate())}
        style={({ pressed }) => [fieldLook.box, styles.field, pressed && staffLook.pressed]}
      >
        <View style={staffLook.fill}>
          <Text style={typography.caption}>{label}</Text>
          <Text style={[typography.note, styles.day]}>{text}</Text>
        </View>
        <Image aria-hidden source={global_images.calendar_small} style={styles.icon} />
      </Pressable>
      <DatePickerModal
        ref={picker}
        title={`${title}: ${label}`}
        onDateSet={(date) => onChange(dayOf(date))}
      />
    </View>
  );
};

type Props = { title: string; range: DayRange; onChange: (range: DayRange) => void };

export const DateRange = ({ title, range, onChange }: Props) => (
  <View>
    <TickRow
      title={title}
      isTicked={range.isTicked}
      onChange={(isTicked) => onChange({ ...range, isTicked })}
    />
    <View role="group" aria-label={title} style={styles.fields}>
      {(['from', 'to'] as const).map((end) => (
        <DayField
          key={end}
          title={title}
          label={translations[end]}
          day={range[end]}
          onChange={(day) => onChange({ ...range, [end]: day })}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: 8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  day: { color: typography.body.color },
  icon: { width: 18, height: 18 },
});
