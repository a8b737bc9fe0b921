import { getDaysBetweenDates } from './days';
import type { DayRange } from './days';
import type { Timeline, WearLogRecord } from './logRequests';

/** What has arrived so far. A day without entries was not worn only if its log has arrived. */
export type HeldLog = {
  readonly treatmentWeartime: readonly WearLogRecord[];
  readonly treatmentTimeline: Timeline;
  readonly loggedDays: ReadonlySet<string>;
  readonly timelineDays: ReadonlySet<string>;
};

export const NOTHING_HELD: HeldLog = {
  treatmentWeartime: [],
  treatmentTimeline: {},
  loggedDays: new Set(),
  timelineDays: new Set(),
};

/** An entry that comes again takes the place of the one held. */
export const withRecords = (
  held: HeldLog,
  records: readonly WearLogRecord[],
  days: readonly string[],
): HeldLog => {
  const byId = new Map<WearLogRecord['id'], WearLogRecord>();
  for (const record of [...records, ...held.treatmentWeartime])
    if (!byId.has(record.id)) byId.set(record.id, record);
  return {
    ...held,
    treatmentWeartime: [...byId.values()],
    loggedDays: new Set([...held.loggedDays, ...days]),
  };
};

export const withTimeline = (held: HeldLog, timeline: Timeline, range: DayRange): HeldLog => ({
  ...held,
  treatmentTimeline: { ...timeline, ...held.treatmentTimeline },
  timelineDays: new Set([...held.timelineDays, ...getDaysBetweenDates(range)]),
});

/** After a correction, what is held of that day is no longer true. */
export const withoutDay = (held: HeldLog, day: string): HeldLog => ({
  ...held,
  loggedDays: new Set([...held.loggedDays].filter((each) => each !== day)),
});
