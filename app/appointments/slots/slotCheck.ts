import type { PreferredSlot, SlotTime, SlotType } from '@/core/records/PreferredSlot';
import dayjs from '@/localization/dayjs';

import type { DoctorWorkingDay, WorkingPeriod } from './doctorWeek';
import type { SlotTexts } from './slotPickerConfig';
import { convertTimeFormatToObj, MINUTES_A_DAY, minutesOf, SHORTEST_SLOT } from './slotTimes';

const clinicWindow: WorkingPeriod = { start_time: '08:00:00', end_time: '20:00:00' };

/** In minutes since midnight. Seen from another time zone, a working day can end on the next. */
const boundsOf = ({ start_time, end_time }: WorkingPeriod) => {
  const lower = minutesOf(convertTimeFormatToObj(start_time));
  const upper = minutesOf(convertTimeFormatToObj(end_time));
  return { lower, upper: upper < lower ? upper + MINUTES_A_DAY : upper };
};

const isBetween = (time: number, lower: number, upper: number) => lower <= time && time <= upper;

/** The first period of the day in which the slot begins or ends. */
export const getAvailibleHours = (start: SlotTime, end: SlotTime, day?: DoctorWorkingDay) =>
  day?.available_hours.find((period) => {
    const { lower, upper } = boundsOf(period);
    return [start, end].some((time) => isBetween(minutesOf(time), lower, upper));
  });

/** Whether some of the doctor's hours on that day are still to come. */
export const hasHoursLeft = (date: string, day?: DoctorWorkingDay, now = new Date()) =>
  (day?.available_hours ?? []).some((period) =>
    dayjs(date).minute(boundsOf(period).upper).isAfter(now),
  );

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

const overlapWith = (from: number, to: number, other: PreferredSlot) => {
  const [lower, upper] = [minutesOf(other.start), minutesOf(other.end)];
  const encloses = from < lower && upper < to;
  return {
    startIntersected: encloses || isBetween(from, lower, upper),
    endIntersected: encloses || isBetween(to, lower, upper),
  };
};

/** What is wrong with a slot. The tests go in order, and the first that fails is the last. */
export const isInvalidTime = (
  start: SlotTime,
  end: SlotTime,
  type: SlotType,
  workingPeriod: WorkingPeriod | undefined,
  otherSlots: readonly PreferredSlot[],
  date: string,
  now = new Date(),
): Flags => {
  const [from, to] = [minutesOf(start), minutesOf(end)];
  const isToday = dayjs(date).isSame(now, 'day');
  const minutesNow = now.getHours() * 60 + now.getMinutes() + now.getSeconds() / 60;
  const period = workingPeriod ?? (type === 'ZUZ' ? clinicWindow : undefined);
  const bounds = period && boundsOf(period);

  const tests: Partial<Flags>[] = [
    {
      isInvalidRange: from >= to,
      pastStart: isToday && from < minutesNow,
      pastEnd: isToday && to < minutesNow,
    },
    { isMinDurationNotSatisfied: to - from < SHORTEST_SLOT },
    {
      isOutOfRangeStartTime: !bounds || from < bounds.lower || from >= bounds.upper,
      isOutOfRangeEndTime: !bounds || to <= bounds.lower || to > bounds.upper,
    },
    ...(type === 'TMA' ? otherSlots.map((other) => overlapWith(from, to, other)) : []),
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
  ...slot: Parameters<typeof isInvalidTime>
): SlotProblem | undefined => {
  const flags = isInvalidTime(...slot);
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
