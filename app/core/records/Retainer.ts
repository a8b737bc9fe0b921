import { isRecord } from './readRecord';

export interface RetainerInfo {
  /** Absent or 0 when the person has bought none. */
  readonly amount?: number | null;
  readonly date_of_purchase?: string | null;
  readonly payment_status?: string | null;
}

export const isRetainerInfo = (value: unknown): value is RetainerInfo => isRecord(value);
