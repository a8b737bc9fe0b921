import {
  formatApptDate,
  formatTimeSlots,
  periodOf,
  renderTimeSlot,
} from '@/appointments/slots/slotTimes';
import { slashDateFormat } from '@/core/constants/dateFormats';
import type { PreferredLeadSlot } from '@/core/records/Lead';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import type { VisitReschedule } from '@/core/requests/leadRequests';
import { englishDate } from '@/localization/dayjs';

export const pickedSlotLines = (slots: readonly PreferredSlot[]) =>
  slots.map(
    (slot) => `${formatApptDate(slot.date)}, ${renderTimeSlot(periodOf(slot), slot.allDay)}`,
  );

/** The slots that a lead holds, on the phone's own calendar and clock. */
export const getFormattedSlots = (slots: readonly PreferredLeadSlot[]) =>
  slots.map(
    ({ startTime: from, endTime: to, isAvailableAllDay }) =>
      `${formatApptDate(from)}, ${renderTimeSlot({ from, to }, isAvailableAllDay)}`,
  );

/** Customer service reads the text, so it is English in every language. */
export const getRescheduleData = (slots: readonly PreferredSlot[]): VisitReschedule => ({
  reschedule_appt_slots: slots
    .map(({ date, start, end, allDay }) => {
      const time = allDay
        ? 'All time slot'
        : `${formatTimeSlots(start)} to ${formatTimeSlots(end)}`;
      return `${englishDate(date, slashDateFormat)} - ${time}`;
    })
    .join(', '),
  clinic_checkin: false,
  action: 'RESCHEDULE_APPOINTMENT',
});
