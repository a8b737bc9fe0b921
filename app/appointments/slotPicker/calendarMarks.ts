import type { DayMark } from '@/components/calendar/calendarDays';
import { Colors } from '@/core/constants/Colors';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

/** The slots as the calendar and the bubbles draw them: a slot's place in the list gives its colour. */
export type ColouredSlots = {
  slots: readonly PreferredSlot[];
  selected: number;
  colors: readonly string[];
  borders: readonly string[];
  /** The word for a slot. */
  slotText: string;
};

type Marks = Record<string, DayMark>;

export const clinicVisitDays = (now = new Date()) => ({
  minDate: dayOf(dayjs(now).add(2, 'day')),
  maxDate: dayOf(dayjs(now).add(2, 'month')),
});

/** A fitting cannot be before its aligners are expected, and no visit before today. */
export const getTMACalenderMinDate = (
  appointmentType: string | undefined,
  expectedDate: Date | string | null | undefined,
  now = new Date(),
) => {
  const expected = dayjs(expectedDate ?? null);
  return dayOf(appointmentType === 'FITTING' && expected.isAfter(now) ? expected : now);
};

/** One slot a day, which fills it. */
export const getMarkedDates = ({ slots, selected, colors, borders, slotText }: ColouredSlots) =>
  Object.fromEntries(
    slots.map(({ date }, index): [string, DayMark] => [
      date,
      {
        selected: true,
        selectedColor: colors[index],
        borderColor: index === selected ? borders[index] : undefined,
        label: `${slotText} ${index + 1}`,
      },
    ]),
  );

const dots = [
  { key: 'firstAppointment', color: Colors.TUFT_BUSH },
  { key: 'secondAppointment', color: Colors.MONALISA },
  { key: 'thirdAppointment', color: Colors.POWDER_BLUE },
];

/** A dot a slot. */
export const getMarkedDatesWithDot = ({ slots, selected, colors, slotText }: ColouredSlots) => {
  const marks: Marks = {};
  slots.forEach(({ date }, index) => {
    const mark = marks[date];
    marks[date] = {
      ...mark,
      dots: [...(mark?.dots ?? []), ...dots.slice(index, index + 1)],
      label: [mark?.label, `${slotText} ${index + 1}`].filter(Boolean).join(', '),
      ...(index === selected && { selected: true, selectedColor: colors[index] }),
    };
  });
  return marks;
};
