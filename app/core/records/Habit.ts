import { isRecord } from './readRecord';

export interface UserHabit {
  readonly _id: string;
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
