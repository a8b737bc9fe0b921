import { getHourForUtc } from '@/core/constants/getHourForUtc';
import type { Id } from '@/core/records/Id';
import { idIn } from '@/core/records/Id';
import { isRecord } from '@/core/records/readRecord';
import {
  flag,
  listReader,
  needed,
  number,
  recordReader,
  text,
  utcMoment,
} from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { isBody } from '@/core/requests/answers';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { dayOf, utcText } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import type { DayRange } from './days';

const readEntry = recordReader('WearLogRecord', {
  id: idIn,
  type: needed(text, ''),
  start: needed(utcMoment, ''),
  /** Absent while a pause is still open. */
  end: utcMoment,
  /** Seconds paused; a correction that added wear has fewer than none. */
  duration: needed(number, 0),
  /** The date that the entry had for the patient, wherever they were. */
  user_date_str: text,
});
export type WearLogRecord = RecordIn<typeof readEntry> & { readonly id: Id };

export const isCounted = ({ type, end }: WearLogRecord) =>
  type === 'CUSTOM' || (type === 'PAUSE' && Boolean(end));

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

/**
 * The range goes out as the midnights that begin its first and its last day, by the zone that goes with
 * them: where clocks have changed since, the day's own midnight is an hour off, and may lie in the day before.
 */
export const fetchWearTimeSummary = (zone: string, { from, to }: DayRange) => {
  const midnightOf = (day: string) => utcText(dayjs(`${day} ${zone}`, 'YYYY-MM-DD [UTC]Z'));
  return apiCall(
    {
      API_CALL: { method: 'GET' },
      url:
        `/treatment/v3/get-logs-in-range?zone=${encodeURIComponent(zone)}` +
        `&search_date_start=${midnightOf(from)}&search_date_end=${midnightOf(to)}`,
      extraPayload: silent,
    },
    readRecords,
  );
};

/** The paused seconds of a day that is over; nothing where they cannot be had. */
export const pausedOn = async (day: string) => {
  const records = await fetchWearTimeSummary(getHourForUtc(), { from: day, to: day });
  if (!records || !isBody(records)) return undefined;
  return records
    .filter((record) => isCounted(record) && dayOf(record.start) === day)
    .reduce((sum, { duration }) => sum + duration, 0);
};

export const getTreatmentTimeline = (data: { date_range: DayRange }) =>
  apiCall(
    { API_CALL: { method: 'POST', data }, url: '/treatment/tl/aligners', extraPayload: withAlert },
    readTimeline,
  );
