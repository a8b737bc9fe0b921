import { hourOf } from '@/components/wheels/wheelTime';
import { hyphenDateFormat, slashDateFormat, timeFormatAmPm } from '@/core/constants/dateFormats';
import type { SlotTime, SlotType } from '@/core/records/PreferredSlot';
import { shown } from '@/localization/dateOrder';
import { applyDateFormat, formatDate, twoDigits } from '@/localization/formatters';
import { translations } from '@/localization/translations';

export const MINUTES_A_DAY = 24 * 60;
/** In minutes. */
export const SHORTEST_SLOT = 120;

const eight: SlotTime = { hr: '08', min: '00', ampm: 'am' };
const ten: SlotTime = { hr: '10', min: '00', ampm: 'am' };
export const DEFAULT_SLOT_START_TIME: Record<SlotType, SlotTime> = { ZUZ: eight, TMA: eight };
export const DEFAULT_SLOT_END_TIME: Record<SlotType, SlotTime> = { ZUZ: ten, TMA: ten };

/** Since midnight. */
export const minutesOf = (time: SlotTime) => hourOf(time) * 60 + Number(time.min);

/** "08:00 AM". */
export const formatTimeSlots = (time?: SlotTime) =>
  time ? `${time.hr}:${time.min} ${time.ampm.toUpperCase()}` : '';

/** From "13:05" or "13:05:00". The hour after midnight stays "00". */
export const convertTimeFormatToObj = (text: string): SlotTime => {
  const [hours = 0, minutes = 0] = text.split(':').map(Number);
  return {
    hr: twoDigits(hours > 12 ? hours - 12 : hours),
    min: twoDigits(minutes),
    ampm: hours >= 12 ? 'pm' : 'am',
  };
};

/** Two hours later, also past midnight. */
export const getAutoCalculatedEndTime = (start: SlotTime): SlotTime => {
  const end = (minutesOf(start) + SHORTEST_SLOT) % MINUTES_A_DAY;
  const hours = Math.floor(end / 60);
  return {
    hr: twoDigits(hours % 12 || 12),
    min: twoDigits(end % 60),
    ampm: hours >= 12 ? 'pm' : 'am',
  };
};

/** For the clinic and the analytics. People read `apptDay`. */
export const formatApptDate = (date: string) =>
  applyDateFormat(date, slashDateFormat, hyphenDateFormat);

export const apptDay = (date: string) =>
  applyDateFormat(date, shown(slashDateFormat), hyphenDateFormat);

type Span<Time> = { start: Time; end: Time; allDay?: boolean };

/** A picked slot's times, or in mode "utc" those of a booked one, whose ends are instants. */
export const renderTimeSlot = (
  ...[slot, mode]: [slot: Span<SlotTime>, mode?: 'local'] | [slot: Span<string>, mode: 'utc']
) => {
  if (slot.allDay) return translations.ZUZ_SelectReschedule_all_day;
  return mode === 'utc'
    ? [slot.start, slot.end]
        .flatMap((time) => formatDate(time, shown(timeFormatAmPm)) || [])
        .join(' - ')
    : `${formatTimeSlots(slot.start)} - ${formatTimeSlots(slot.end)}`;
};
