import type { Treatment, WearTime } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';

export type TimedTreatment = Pick<Treatment, 'id' | 'opportunity_type' | 'start_date'>;

export type DayState = {
  readonly state: WearTime;
  /** When it was asked for. An answer that comes after midnight may still be of the day before. */
  readonly at: number;
};

/**
 * The server's last word on the day. Wear is worked out from it and the clock, never added up tick by
 * tick: ticks are lost while the phone sleeps.
 */
export type WearReading = DayState & {
  readonly treatment: TimedTreatment;
  /** When a later load failed: the count on screen stands still from then on. */
  readonly stoppedAt?: number;
};

const midnightBefore = (instant: number) => dayjs(instant).startOf('day').valueOf();
const secondsBetween = (from: number, to: number) => Math.trunc((to - from) / 1000);

/** Midnight; on the first day of an after-sales treatment its start, once that has passed. */
const dayStart = ({ opportunity_type, start_date }: TimedTreatment, now: number) => {
  const midnight = midnightBefore(now);
  if (opportunity_type !== 'AFTER_SALES' || !start_date) return midnight;
  const start = dayjs(start_date).startOf('second').valueOf();
  return start > midnight && start <= now ? start : midnight;
};

/** The day's paused seconds, without a pause that still runs. */
export const pauseOf = ({ state }: DayState) => Math.round(state.pause_duration ?? 0);

/** The pauses that a reply counts are those of its own day. */
export const pausesCounted = (day: DayState, now: number) =>
  day.at >= midnightBefore(now) ? pauseOf(day) : 0;

/** How much of the day has gone, and how much of that with the aligners in and out. */
export const dayAt = ({ state, treatment, at }: WearReading, now: number) => {
  const midnight = midnightBefore(now);
  const start = dayStart(treatment, now);
  const pauseStart = Date.parse(state.pause_start_time_in_utc ?? '');
  // No pause begins after the reply that tells of it, whatever a clock that was fast has written.
  const end = state.is_paused ? Math.max(midnight, Math.min(at, pauseStart || at)) : now;
  const gone = secondsBetween(start, now);
  const counted = secondsBetween(start, end) - pausesCounted({ state, at }, now);
  // Wear that was added by a wrong clock can come to more than that.
  const worn = Math.min(Math.max(0, counted), gone);
  return { worn, paused: gone - worn };
};

/** The count to show. */
export const wearAt = (reading: WearReading, now: number) => {
  const { stoppedAt = now } = reading;
  return stoppedAt < midnightBefore(now) ? 0 : dayAt(reading, stoppedAt).worn;
};

export const isPlaying = ({ state, stoppedAt }: WearReading) =>
  !state.is_paused && stoppedAt === undefined;
