import { formatTimeSlots, hoursText, periodOf } from '@/appointments/slots/slotTimes';
import type { PreferredLeadSlot } from '@/core/records/Lead';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import type { VisitReschedule } from '@/core/requests/leadRequests';
import { formatDate } from '@/localization/dates';
import { englishDate } from '@/localization/dayjs';

export const pickedSlotLines = (slots: readonly PreferredSlot[]) =>
  slots.map(
    (slot) => `${formatDate(slot.date, 'DD/MM/YYYY')}, ${hoursText(periodOf(slot), slot.allDay)}`,
  );

/** The slots that a lead holds, on the phone's own calendar and clock. */
export const requestedSlotLines = (slots: readonly PreferredLeadSlot[]) =>
  slots.map(
    ({ startTime: from, endTime: to, isAvailableAllDay }) =>
      `${formatDate(from, 'DD/MM/YYYY')}, ${hoursText({ from, to }, isAvailableAllDay)}`,
  );

/** Customer service reads the text, so it is English in every language. */
export const getRescheduleData = (slots: readonly PreferredSlot[]): VisitReschedule => ({
  reschedule_appt_slots: slots
    .map(({ date, start, end, allDay }) => {
      const time = allDay
        ? 'All time slot'
        : `${formatTimeSlots(start)} to ${formatTimeSlots(end)}`;
      return `${englishDate(date, 'DD/MM/YYYY')} - ${time}`;
    })
    .join(', '),
  clinic_checkin: false,
  action: 'RESCHEDULE_APPOINTMENT',
});
