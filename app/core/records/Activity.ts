import type { Id } from './Id';
import { isRecord } from './readRecord';

/** Something the person is asked to do, mostly a survey. */
export interface Activity {
  readonly id?: Id;
  readonly type?: string;
  readonly tags?: readonly string[];
  readonly priority?: number;
  readonly created_date?: string;
  readonly complete?: boolean;
  /** Address to open outside the app. */
  readonly web_link?: string | null;
  /** The questions and answers so far; the survey sheet reads them. */
  readonly details?: unknown;
}

export const isActivity = (value: unknown): value is Activity => isRecord(value);
