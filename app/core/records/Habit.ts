import { isId } from './Id';
import type { Id } from './Id';
import { isRecord } from './readRecord';

/** An entry of the catalogue. Of the names, "SLEEP" and "CUSTOM" mean something to the app. */
export interface CatalogueHabit {
  readonly _id: Id;
  readonly name?: string;
  readonly title?: string;
  readonly description?: string;
}

export const isCatalogueHabit = (value: unknown): value is CatalogueHabit =>
  isRecord(value) && isId(value._id);

/** The first day of a run of reminders. */
export type ScheduleDay = 'SCHEDULE_TODAY' | 'SCHEDULE_TOMORROW';

export interface UserHabit {
  readonly _id: Id;
  readonly status?: string;
  readonly habit?: {
    readonly name?: string;
    readonly title?: string;
    readonly description?: string;
  };
  readonly streakCount?: number;
  /** Absent before the first check-in. */
  readonly lastLogDate?: string | null;
  readonly createdAt?: string;
}

export const isUserHabit = (value: unknown): value is UserHabit => isRecord(value);
