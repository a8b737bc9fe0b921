import { logEvent } from '@/core/analytics/analytics';
import { slashDateFormat } from '@/core/constants/dateFormats';
import { appointmentTypes } from '@/core/constants/kinds';
import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';
import { englishDate } from '@/localization/dayjs';

import { formatTimeSlots } from '../slots/slotTimes';
import type { visitProperties } from '../visitProperties';
import type { SaveMode } from './slotDraft';

const eventsByType = {
  ZUZ: {
    add: 'appointment_slot_add_time_saved',
    'edit-add': 'appointment_slot_edit_time_saved',
    delete: 'appointment_slot_deleted',
  },
  TMA: {
    add: 'appointment_slot_added_success',
    'edit-add': 'appointment_slot_edited_success',
    delete: 'same_day_edit_time_slot_deleted',
  },
} as const;

const clicks = {
  edit: 'appointment_same_day_edit_time_slot_clicked',
  add: 'appointment_same_day_add_time_slot_clicked',
  allDay: 'appointment_slot_all_day_toggled',
} as const;

/** What the picker tells the analytics. Slots are given by their position, counted from 0. */
export const slotEvents = (type: SlotType, visit: ReturnType<typeof visitProperties>) => {
  const isTMA = type === 'TMA';
  const booking = isTMA ? visit : { booking_type: appointmentTypes.ZUZ };
  const about = (position: number) => ({ ...booking, slot_no: position + 1 });

  return {
    selected: (position: number, selected_from: 'Calendar UI' | 'Bubble') =>
      logEvent('appointment_slot_selected', {
        ...about(position),
        ...(isTMA && { selected_from }),
      }),

    clicked: (control: keyof typeof clicks, position: number) => {
      if (isTMA) logEvent(clicks[control], about(position));
    },

    refused: (position: number, reason: string) =>
      isTMA
        ? logEvent('appointment_slot_time_selection_error', { ...about(position), reason })
        : logEvent('appointment_slot_add_time_error', { ...booking, error_reason: reason }),

    changed: (how: SaveMode | 'delete', position: number, slot: PreferredSlot) =>
      logEvent(eventsByType[type][how], {
        ...about(position),
        ...(isTMA
          ? { day_selected: englishDate(slot.date, 'ddd') }
          : { appt_date: englishDate(slot.date, slashDateFormat) }),
        all_day: slot.allDay ? 'yes' : 'no',
        start_time: slot.allDay ? null : formatTimeSlots(slot.start),
        end_time: slot.allDay ? null : formatTimeSlots(slot.end),
      }),
  };
};

export type SlotEvents = ReturnType<typeof slotEvents>;
