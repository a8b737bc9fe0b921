import dayjs from '@/localization/dayjs';

import type { Timeline, TimelineEntry } from './logRequests';

/** `aligner_frequency` is the day's number on its aligner, 1 on the day of the switch. */
export type TimelineDay = TimelineEntry & { readonly aligner_frequency: number };

/** The aligner worn on a day; none before the first switch. */
export const alignerOn = (timeline: Timeline, day: string): TimelineDay | undefined => {
  const earlier = Object.entries(timeline)
    .filter(([date]) => date <= day)
    .sort(([a], [b]) => (a < b ? 1 : -1));
  const inForce = earlier.find(([, { treatment_end }]) => !treatment_end) ?? earlier.at(-1);
  if (!inForce) return undefined;
  const [date, entry] = inForce;
  return { ...entry, aligner_frequency: dayjs(day).diff(date, 'day') + 1 };
};

/** The aligners of a LumStage are counted from 1 again. */
export const shownAlignerNumber = (entry: TimelineEntry) =>
  entry.aligner_number - (entry.lum_stage ? entry.set_aligner_count : 0);
