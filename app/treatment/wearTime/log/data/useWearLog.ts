import { useMemo, useRef, useState } from 'react';

import { getHourForUtc } from '@/core/constants/getHourForUtc';
import type { Id } from '@/core/records/Id';
import type { WearTime } from '@/core/records/Treatment';
import { answerOf, isBody } from '@/core/requests/answers';
import { useLoad } from '@/core/requests/useLoad';
import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import { correctOnce } from '../../editing/correctOnce';
import { correctPastDay } from '../../timer/timerService';
import { getDateRange, getDaysBetweenDates, weekOf, yesterday } from './days';
import type { DayRange } from './days';
import { NOTHING_HELD, withoutDay, withRecords, withTimeline } from './heldLog';
import type { HeldLog } from './heldLog';
import { fetchWearTimeSummary, getTreatmentTimeline } from './logRequests';
import { readDays } from './wearDays';

/** The log for as long as its screen is open. Loads may overlap: each adds to what is held by then. */
export const useWearLog = (treatmentStartDate: string, timer: WearTime | undefined) => {
  const [held, setHeld] = useState(NOTHING_HELD);
  const [waits, setWaits] = useState(0);
  const correctedDays = useRef<string[]>([]);

  // A day that ends while the screen is open was not asked for, so it must not look like one that failed.
  const [lastDay, setLastDay] = useState(yesterday);
  const days = useMemo(
    () => readDays(held, { treatmentStartDate, lastDay, timer }),
    [held, treatmentStartDate, lastDay, timer],
  );

  const loadRecords = async (range: DayRange) => {
    const corrections = correctedDays.current.length;
    const records = await answerOf(() => fetchWearTimeSummary(getHourForUtc(), range));
    if (!records || !isBody(records)) return undefined;
    // Of a day that was corrected while this reply was on its way, it tells too little.
    const overtaken = correctedDays.current.slice(corrections);
    const logged = getDaysBetweenDates(range).filter((day) => !overtaken.includes(day));
    setHeld((last) => withRecords(last, records, logged));
    if (range.to === yesterday()) setLastDay(range.to);
    return records;
  };

  /** Loads the months of these days, and gives whether all of it arrived. */
  const loadMonths = async (wanted: DayRange) => {
    const range = getDateRange(wanted, yesterday());
    if (!range) return true;
    const timeline = await answerOf(() => getTreatmentTimeline({ date_range: range }));
    if (timeline && isBody(timeline)) setHeld((last) => withTimeline(last, timeline, range));
    return (await loadRecords(range)) !== undefined && isBody(timeline);
  };

  const opening = useLoad(
    () => loadMonths({ from: dayOf(dayjs().subtract(2, 'month')), to: yesterday() }),
    [],
  );

  const waitFor = async (work: () => Promise<boolean>) => {
    setWaits((count) => count + 1);
    const hasWorked = await work();
    setWaits((count) => count - 1);
    return hasWorked;
  };

  const correct = async (treatmentId: Id, day: string, change: number) => {
    const pausedIn = (log: HeldLog) =>
      readDays(log, { treatmentStartDate, lastDay, timer }).day(day).balance?.paused;
    const forgetDay = () => setHeld((last) => withoutDay(last, day));
    const end = await correctOnce({
      day,
      shown: pausedIn(held) ?? 0,
      change,
      look: async () => {
        correctedDays.current.push(day);
        const range = getDateRange({ from: day, to: day }, lastDay);
        const records = range && (await loadRecords(range));
        if (!records) forgetDay();
        return records && pausedIn(withRecords(held, records, [day]));
      },
      send: async (seconds) => {
        const answer = await correctPastDay(treatmentId, day, seconds);
        if (isBody(answer)) {
          correctedDays.current.push(day);
          forgetDay();
          await loadMonths(weekOf(day));
        }
        return answer;
      },
    });
    return end.was === 'made';
  };

  return {
    days,
    isLoading: opening.status === 'loading' || waits > 0,
    reload: opening.reload,
    loadMonths,
    loadWeek: (day: string) => waitFor(() => loadMonths(weekOf(day))),
    /** Gives whether the server has the correction. */
    correct: (treatmentId: Id, day: string, pausedSeconds: number) =>
      waitFor(() => correct(treatmentId, day, pausedSeconds)),
  };
};
