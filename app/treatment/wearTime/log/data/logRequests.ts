import type { Id } from '@/core/records/Id';
import { idIn } from '@/core/records/Id';
import { isRecord, numberOr, textOr } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { dayOf, utcText } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import type { DayRange } from './days';

export type WearLogRecord = {
  readonly id: Id;
  readonly type: string;
  readonly start: string;
  /** Absent while a pause is still open. */
  readonly end?: string;
  /** Seconds paused; a correction that added wear has fewer than none. */
  readonly duration: number;
  /** The date that the entry had for the patient, wherever they were. */
  readonly user_date_str?: string;
};

export type TimelineEntry = {
  readonly aligner_number: number;
  readonly set_aligner_count: number;
  readonly lum_stage: boolean;
  /** The days planned on this aligner. */
  readonly switch_frequency: number;
  readonly treatment_id?: Id;
  /** No new aligner follows from this date: the one before goes on. */
  readonly treatment_end: boolean;
};

/** By the day of each switch. */
export type Timeline = Readonly<Record<string, TimelineEntry>>;

const readRecords = (body: unknown): WearLogRecord[] | undefined =>
  Array.isArray(body)
    ? body.filter(isRecord).map((entry) => ({
        id: idIn(entry.id) ?? JSON.stringify(entry),
        type: textOr(entry.type, ''),
        start: textOr(entry.start, ''),
        end: textOr(entry.end, undefined),
        duration: numberOr(entry.duration, 0),
        user_date_str: textOr(entry.user_date_str, undefined),
      }))
    : undefined;

const readEntry = (entry: Readonly<Record<string, unknown>>): TimelineEntry => ({
  aligner_number: numberOr(entry.aligner_number, 0),
  set_aligner_count: numberOr(entry.set_aligner_count, 0),
  lum_stage: Boolean(entry.lum_stage),
  switch_frequency: numberOr(entry.switch_frequency, 0),
  treatment_id: idIn(entry.treatment_id),
  treatment_end: Boolean(entry.treatment_end),
});

const readTimeline = (body: unknown): Timeline | undefined =>
  isRecord(body)
    ? Object.fromEntries(
        Object.entries(body).flatMap(([date, entry]) =>
          isRecord(entry) && dayjs(date).isValid() ? [[dayOf(date), readEntry(entry)]] : [],
        ),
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
