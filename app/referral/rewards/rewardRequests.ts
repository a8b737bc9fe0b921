import { amount, needed, number, readList, recordReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';

const readReferralRecords = recordReader('ReferralRecords', {
  status: needed(text, ''),
  /** As the server writes it; empty where it gave none. */
  updatedDate: needed(text, ''),
  totalAmount: needed(amount, ''),
  pendingCount: needed(number, 0),
  wonCount: needed(number, 0),
});
export type ReferralRecords = RecordIn<typeof readReferralRecords>;

const readActivity = recordReader('ReferralActivity', {
  name: needed(text, ''),
  status: needed(text, ''),
  closedWonDate: needed(text, ''),
});
export type ReferralActivity = RecordIn<typeof readActivity>;

const askAboutReferrer = <Body>(userId: string, subject: string, read: (body: unknown) => Body) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `/obt/v1/referrer/${encodeURIComponent(userId)}/${subject}`,
      needExtention: false,
      extraPayload: withAlert,
    },
    read,
  );

export const fetchReferralRecords = (userId: string) =>
  askAboutReferrer(userId, 'status', readReferralRecords);

export const fetchReferralActivities = (userId: string) =>
  askAboutReferrer(userId, 'referrals', (body) => readList(body, readActivity));
