import {
  apptDay,
  formatApptDate,
  formatTimeSlots,
  renderTimeSlot,
} from '@/appointments/slots/slotTimes';
import { hyphenDateFormat } from '@/core/constants/dateFormats';
import type { PreferredLeadSlot } from '@/core/records/Lead';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import type { VisitReschedule } from '@/core/requests/leadRequests';
import { formatDate } from '@/localization/formatters';

/** The slots that a lead holds, each on its day of the phone's calendar. */
export const getFormattedSlots = (slots: readonly PreferredLeadSlot[]) =>
  slots.map(({ startTime = '', endTime = '', isAvailableAllDay }) => ({
    date: formatDate(startTime, hyphenDateFormat),
    start: startTime,
    end: endTime,
    allDay: isAvailableAllDay,
  }));

export const pickedSlotLines = (slots: readonly PreferredSlot[]) =>
  slots.map((slot) => `${apptDay(slot.date)}, ${renderTimeSlot(slot)}`);

export const requestedSlotLines = (slots: readonly PreferredLeadSlot[]) =>
  getFormattedSlots(slots).map((slot) => `${apptDay(slot.date)}, ${renderTimeSlot(slot, 'utc')}`);

/** Customer service reads the text, so it is English in every language. */
export const getRescheduleData = (slots: readonly PreferredSlot[]): VisitReschedule => ({
  reschedule_appt_slots: slots
    .map(({ date, start, end, allDay }) => {
      const time = allDay
        ? 'All time slot'
        : `${formatTimeSlots(start)} to ${formatTimeSlots(end)}`;
      return `${formatApptDate(date)} - ${time}`;
    })
    .join(', '),
  clinic_checkin: false,
  action: 'RESCHEDULE_APPOINTMENT',
});
