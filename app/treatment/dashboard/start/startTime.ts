import { AmPm, HoursFrom12, Min } from '@/core/constants/timeLists';
import { dayOf, utcText } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { clockTextOf, wheelTimeOf } from '@/components/wheels/wheelTime';
import type { WheelTime } from '@/components/wheels/wheelTime';

/** Until a day is picked, the time is one of today. */
export type StartChoice = { day?: string; time: WheelTime };

const isToday = ({ day }: StartChoice, opening: Dayjs) =>
  day === undefined || day === dayOf(opening);

const upTo = <Label extends string>(list: readonly Label[], last: Label) =>
  list.slice(0, list.indexOf(last) + 1);

/** Today the wheels offer nothing later than the moment at which the screen opened. */
export const wheelListsFor = (choice: StartChoice, opening: Dayjs) => {
  if (!isToday(choice, opening)) return { hours: HoursFrom12, minutes: Min, ampm: AmPm };
  const latest = wheelTimeOf(opening);
  const isLatestHalf = choice.time.ampm === latest.ampm;
  return {
    hours: isLatestHalf ? upTo(HoursFrom12, latest.hr) : HoursFrom12,
    minutes: isLatestHalf && choice.time.hr === latest.hr ? upTo(Min, latest.min) : Min,
    ampm: upTo(AmPm, latest.ampm),
  };
};

/** A change of one wheel, or of the day, can leave the others at a time that is still to come. */
export const notInFuture = (choice: StartChoice, opening: Dayjs): StartChoice => {
  const latest = wheelTimeOf(opening);
  const isLater = isToday(choice, opening) && clockTextOf(choice.time) > clockTextOf(latest);
  return isLater ? { ...choice, time: latest } : choice;
};

export const startInstantOf = (day: string, time: WheelTime) =>
  utcText(dayjs(`${day}T${clockTextOf(time)}`));
