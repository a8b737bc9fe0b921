import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';

import type { SlotTexts } from './slotPickerConfig';
import { periodOf, SHORTEST_SLOT } from './slotTimes';
import type { Period } from './slotTimes';

/** When the clinics are open for a first visit. */
const clinicHoursOn = (date: string) =>
  periodOf({
    date,
    start: { hr: '08', min: '00', ampm: 'am' },
    end: { hr: '08', min: '00', ampm: 'pm' },
  });

const isWithin = (moment: number, { from, to }: Period) => from <= moment && moment <= to;

/** The first of the doctor's hours in which the slot begins or ends. */
export const getAvailibleHours = ({ from, to }: Period, hours: readonly Period[]) =>
  hours.find((each) => isWithin(from, each) || isWithin(to, each));

/** Whether some of the day's hours are still to come. */
export const hasHoursLeft = (hours: readonly Period[], now = Date.now()) =>
  hours.some(({ to }) => to > now);

const sound = {
  isOutOfRangeStartTime: false,
  isOutOfRangeEndTime: false,
  isInvalidRange: false,
  isMinDurationNotSatisfied: false,
  startIntersected: false,
  endIntersected: false,
  pastStart: false,
  pastEnd: false,
};

type Flags = typeof sound;

const isAnySet = (flags: Partial<Flags>) => Object.values(flags).includes(true);

const overlapWith = ({ from, to }: Period, other: Period) => {
  const encloses = from < other.from && other.to < to;
  return {
    startIntersected: encloses || isWithin(from, other),
    endIntersected: encloses || isWithin(to, other),
  };
};

/** The doctor's hours on the slot's day; a first visit has no doctor yet. */
type Setting = {
  type: SlotType;
  hours: readonly Period[];
  otherSlots: readonly PreferredSlot[];
  now?: number;
};

/** What is wrong with a slot. The tests go in order, and the first that fails is the last. */
export const isInvalidTime = (
  slot: PreferredSlot,
  { type, hours, otherSlots, now = Date.now() }: Setting,
): Flags => {
  const period = periodOf(slot);
  const { from, to } = period;
  const open = type === 'ZUZ' ? clinicHoursOn(slot.date) : getAvailibleHours(period, hours);

  const tests: Partial<Flags>[] = [
    { isInvalidRange: from >= to, pastStart: from < now, pastEnd: to < now },
    { isMinDurationNotSatisfied: to - from < SHORTEST_SLOT },
    {
      isOutOfRangeStartTime: !open || from < open.from || from >= open.to,
      isOutOfRangeEndTime: !open || to <= open.from || to > open.to,
    },
    ...(type === 'TMA' ? otherSlots.map((other) => overlapWith(period, periodOf(other))) : []),
  ];
  return { ...sound, ...tests.find(isAnySet) };
};

export type SlotProblem = {
  message: keyof SlotTexts['errorMessages'];
  /** For the analytics. */
  reason: string;
  /** Which of the two times is at fault. */
  marks: { start: boolean; end: boolean };
};

const wordsFor = (flags: Flags): Omit<SlotProblem, 'marks'> => {
  if (flags.isOutOfRangeStartTime || flags.isOutOfRangeEndTime)
    return { message: 'unavailableClinicHours', reason: 'unavailable clinic hours' };
  if (flags.isMinDurationNotSatisfied) return { message: 'selectMinTwoHr', reason: 'min 2 hours' };
  if (flags.startIntersected || flags.endIntersected)
    return { message: 'notValidSlot', reason: 'invalid slot' };
  return { message: 'pastSlot', reason: 'invalid time slot' };
};

/** What to tell about a slot that cannot be saved; nothing for one that can. */
export const checkForInvalidTimeRange = (
  slot: PreferredSlot,
  setting: Setting,
): SlotProblem | undefined => {
  const flags = isInvalidTime(slot, setting);
  if (!isAnySet(flags)) return undefined;
  const both = flags.isInvalidRange || flags.isMinDurationNotSatisfied;
  return {
    ...wordsFor(flags),
    marks: {
      start: both || flags.pastStart || flags.isOutOfRangeStartTime || flags.startIntersected,
      end: both || flags.pastEnd || flags.isOutOfRangeEndTime || flags.endIntersected,
    },
  };
};
