import type { PreferredSlotSent } from '@/core/records/Appointment';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { utcText } from '@/core/time/days';

import { formatApptDate, periodOf, renderTimeSlot } from './slotTimes';

export const slotToSend = (slot: PreferredSlot): PreferredSlotSent => {
  const { from, to } = periodOf(slot);
  return { from: utcText(from), to: utcText(to), ...(slot.allDay && { isAllDay: 'true' }) };
};

/** "05/06/2024,  08:00 AM - 10:00 AM", the same before and after it was sent. */
export const slotLine = (slot: PreferredSlot | PreferredSlotSent) => {
  const sent = 'date' in slot ? slotToSend(slot) : slot;
  return `${formatApptDate(sent.from)},  ${renderTimeSlot(sent, sent.isAllDay)}`;
};
