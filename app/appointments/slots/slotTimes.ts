import { clockTextOf, wheelTimeOf } from '@/components/wheels/wheelTime';
import { slashDateFormat, timeFormatAmPm } from '@/core/constants/dateFormats';
import type { PreferredSlot, SlotTime, SlotType } from '@/core/records/PreferredSlot';
import { dayOf } from '@/core/time/days';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

// A time of day is what the wheels show, a `SlotTime`. Whatever is compared or sent is a moment, in
// milliseconds: only on its date does a time of day become one.

export type Period = { readonly from: number; readonly to: number };

export const SHORTEST_SLOT = 2 * 60 * 60_000;

const eight: SlotTime = { hr: '08', min: '00', ampm: 'am' };
const ten: SlotTime = { hr: '10', min: '00', ampm: 'am' };
export const DEFAULT_SLOT_START_TIME: Record<SlotType, SlotTime> = { ZUZ: eight, TMA: eight };
export const DEFAULT_SLOT_END_TIME: Record<SlotType, SlotTime> = { ZUZ: ten, TMA: ten };

/** Read by the clock's face, not counted from midnight: in some zones summer time begins then. */
const momentOf = (date: string, time: SlotTime) => dayjs(`${date}T${clockTextOf(time)}`).valueOf();

/** As the wheels show a moment on the phone's clock. */
export const convertTimeFormatToObj = (moment: number): SlotTime => wheelTimeOf(dayjs(moment));

export const periodOf = ({ date, start, end, allDay }: PreferredSlot): Period => {
  const [from, to] = [momentOf(date, start), momentOf(date, end)];
  // A doctor's whole day, seen from another time zone, can last until midnight.
  const isUntilMidnight = allDay && to <= from;
  return { from, to: isUntilMidnight ? momentOf(dayOf(dayjs(date).add(1, 'day')), end) : to };
};

/** Two hours later, also past midnight. */
export const getAutoCalculatedEndTime = (date: string, start: SlotTime) =>
  convertTimeFormatToObj(momentOf(date, start) + SHORTEST_SLOT);

/** "08:00 AM", as on the wheels, and for the clinic and the analytics. People read `renderTimeSlot`. */
export const formatTimeSlots = ({ hr, min, ampm }: SlotTime) =>
  `${hr}:${min} ${ampm.toUpperCase()}`;

/** "05/06/2024". */
export const formatApptDate = (date?: string) => formatDate(date, slashDateFormat);

type Span = { from?: number | string; to?: number | string };

/** "08:00 AM - 10:00 AM", or "All day". */
export const renderTimeSlot = ({ from, to }: Span, isAllDay?: unknown) =>
  isAllDay
    ? translations.ZUZ_SelectReschedule_all_day
    : [from, to].flatMap((moment) => formatDate(moment, timeFormatAmPm) || []).join(' - ');
