import type { PreferredSlot, SlotTime, SlotType } from '@/core/records/PreferredSlot';

import {
  convertTimeFormatToObj,
  DEFAULT_SLOT_END_TIME,
  DEFAULT_SLOT_START_TIME,
  getAutoCalculatedEndTime,
} from '../slots/slotTimes';
import type { Period } from '../slots/slotTimes';

/** "edit" lists the slots of a day, "edit-add" changes one of them. */
export type PopupMode = 'add' | 'edit' | 'edit-add';
export type SaveMode = Exclude<PopupMode, 'edit'>;
export type TimeField = 'start' | 'end';

export const newDraft = (date: string, type: SlotType): PreferredSlot => ({
  date,
  start: DEFAULT_SLOT_START_TIME[type],
  end: DEFAULT_SLOT_END_TIME[type],
  isNonAutoUpdated: false,
  allDay: false,
});

/** The end follows the start until it has been set by hand. */
export const withTime = (draft: PreferredSlot, field: TimeField, time: SlotTime): PreferredSlot => {
  const { hr, min, ampm } = draft[field];
  if (time.hr === hr && time.min === min && time.ampm === ampm) return draft;
  if (field === 'end') return { ...draft, end: time, isNonAutoUpdated: true, allDay: false };
  const end = draft.isNonAutoUpdated ? draft.end : getAutoCalculatedEndTime(draft.date, time);
  return { ...draft, start: time, end, allDay: false };
};

/** A whole day has times too: the doctor's, where there is a doctor. */
export const withAllDayToggled = (
  draft: PreferredSlot,
  type: SlotType,
  hours: readonly Period[],
): PreferredSlot => {
  const plain = newDraft(draft.date, type);
  if (draft.allDay) return plain;
  const [first, last] = [hours[0], hours.at(-1)];
  return {
    ...plain,
    allDay: true,
    ...(first && { start: convertTimeFormatToObj(first.from) }),
    ...(last && { end: convertTimeFormatToObj(last.to) }),
  };
};
