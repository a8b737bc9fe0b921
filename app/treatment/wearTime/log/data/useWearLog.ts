import { useCallback, useRef, useState } from 'react';

import { getHourForUtc } from '@/core/constants/getHourForUtc';
import type { Id } from '@/core/records/Id';
import { answerOf, isBody } from '@/core/requests/answers';
import { useLoad } from '@/core/requests/useLoad';
import dayjs from '@/localization/dayjs';

import { correctPastDay } from '../../timer/timerService';
import { dayOf, getDateRange, getDaysBetweenDates, weekOf, yesterday } from './days';
import type { DayRange } from './days';
import { NOTHING_HELD, withoutDay, withRecords, withTimeline } from './heldLog';
import { fetchWearTimeSummary, getTreatmentTimeline } from './logRequests';

/** The log for as long as its screen is open. Loads may overlap: each adds to what is held by then. */
export const useWearLog = () => {
  const [held, setHeld] = useState(NOTHING_HELD);
  const [waits, setWaits] = useState(0);
  const correctedDays = useRef<string[]>([]);

  /** Loads the months of these days, and gives whether all of it arrived. */
  const loadMonths = useCallback(async (days: DayRange) => {
    const range = getDateRange(days, yesterday());
    if (!range) return true;

    const timeline = await answerOf(() => getTreatmentTimeline({ date_range: range }));
    if (timeline && isBody(timeline)) setHeld((last) => withTimeline(last, timeline, range));

    const corrections = correctedDays.current.length;
    const records = await answerOf(() => fetchWearTimeSummary(getHourForUtc(), range));
    if (!records || !isBody(records)) return false;
    // Of a day that was corrected while this reply was on its way, it tells too little.
    const overtaken = correctedDays.current.slice(corrections);
    const logged = getDaysBetweenDates(range).filter((day) => !overtaken.includes(day));
    setHeld((last) => withRecords(last, records, logged));
    return isBody(timeline);
  }, []);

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

  return {
    held,
    isLoading: opening.status === 'loading' || waits > 0,
    loadMonths,
    loadWeek: (day: string) => waitFor(() => loadMonths(weekOf(day))),
    /** Gives whether the server took the correction. */
    correct: (treatmentId: Id, day: string, pausedSeconds: number) =>
      waitFor(async () => {
        if (!(await correctPastDay(treatmentId, day, pausedSeconds))) return false;
        correctedDays.current.push(day);
        setHeld((last) => withoutDay(last, day));
        await loadMonths(weekOf(day));
        return true;
      }),
  };
};
