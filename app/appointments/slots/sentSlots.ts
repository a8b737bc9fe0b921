import { slashDateFormat, zuluFormat } from '@/core/constants/dateFormats';
import type { PreferredSlotSent } from '@/core/records/Appointment';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { shown } from '@/localization/dateOrder';
import dayjs from '@/localization/dayjs';
import { formatDate } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { apptDay, MINUTES_A_DAY, minutesOf, renderTimeSlot } from './slotTimes';

// Set by the clock's face, not added to midnight: the day on which summer time begins is shorter.
const instantOf = (date: string, minutes: number) =>
  `${dayjs(date).minute(minutes).utc().format(zuluFormat)}Z`;

export const slotToSend = ({ date, start, end, allDay }: PreferredSlot): PreferredSlotSent => {
  const [from, to] = [minutesOf(start), minutesOf(end)];
  return {
    from: instantOf(date, from),
    // A doctor's whole day, seen from another time zone, can end after midnight.
    to: instantOf(date, to < from ? to + MINUTES_A_DAY : to),
    ...(allDay && { isAllDay: 'true' }),
  };
};

const line = (date: string, isAllDay: unknown, times: string) =>
  `${date},  ${isAllDay ? translations.ZUZ2_SelectReschedule_all_day : times}`;

/** "05/06/2024,  08:00 AM - 10:00 AM", the same before and after it was sent. */
export const slotLine = (slot: PreferredSlot | PreferredSlotSent) =>
  'date' in slot
    ? line(apptDay(slot.date), slot.allDay, renderTimeSlot(slot))
    : line(
        formatDate(slot.from, shown(slashDateFormat)),
        slot.isAllDay,
        renderTimeSlot({ start: slot.from, end: slot.to }, 'utc'),
      );
