import { number, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

export const readRetainerInfo = recordReader('RetainerInfo', {
  /** Absent or 0 when the person has bought none. */
  amount: number,
  date_of_purchase: text,
  payment_status: text,
});
export interface RetainerInfo extends RecordIn<typeof readRetainerInfo> {}
