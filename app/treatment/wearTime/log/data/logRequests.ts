import type { Id } from '@/core/records/Id';
import { idIn } from '@/core/records/Id';
import { isRecord } from '@/core/records/readRecord';
import { flag, listReader, needed, number, recordReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { dayOf, utcText } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import type { DayRange } from './days';

const readEntry = recordReader('WearLogRecord', {
  id: idIn,
  type: needed(text, ''),
  start: needed(text, ''),
  /** Absent while a pause is still open. */
  end: text,
  /** Seconds paused; a correction that added wear has fewer than none. */
  duration: needed(number, 0),
  /** The date that the entry had for the patient, wherever they were. */
  user_date_str: text,
});
export type WearLogRecord = RecordIn<typeof readEntry> & { readonly id: Id };

const readTimelineEntry = recordReader('TimelineEntry', {
  aligner_number: needed(number, 0),
  set_aligner_count: needed(number, 0),
  lum_stage: needed(flag, false),
  /** The days planned on this aligner. */
  switch_frequency: needed(number, 0),
  treatment_id: idIn,
  /** No new aligner follows from this date: the one before goes on. */
  treatment_end: needed(flag, false),
});
export type TimelineEntry = RecordIn<typeof readTimelineEntry>;

/** By the day of each switch. */
export type Timeline = Readonly<Record<string, TimelineEntry>>;

const readRecords = (body: unknown): WearLogRecord[] | undefined =>
  listReader(readEntry)(body)?.map((entry) => ({
    ...entry,
    id: entry.id ?? JSON.stringify(entry),
  }));

const readTimeline = (body: unknown): Timeline | undefined =>
  isRecord(body)
    ? Object.fromEntries(
        Object.entries(body).flatMap(([date, sent]) => {
          const entry = readTimelineEntry(sent);
          return entry && dayjs(date).isValid() ? [[dayOf(date), entry]] : [];
        }),
      )
    : undefined;

/** The range goes out as the midnights that begin its first and its last day. */
export const fetchWearTimeSummary = (zone: string, { from, to }: DayRange) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url:
        `/treatment/v3/get-logs-in-range?zone=${encodeURIComponent(zone)}` +
        `&search_date_start=${utcText(dayjs(from))}&search_date_end=${utcText(dayjs(to))}`,
      extraPayload: silent,
    },
    readRecords,
  );

export const getTreatmentTimeline = (data: { date_range: DayRange }) =>
  apiCall(
    { API_CALL: { method: 'POST', data }, url: '/treatment/tl/aligners', extraPayload: withAlert },
    readTimeline,
  );
