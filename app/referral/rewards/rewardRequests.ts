import { amountOr, fieldOf, isRecord, listOf, numberOr, textOr } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';

export type ReferralRecords = {
  status: string;
  /** As the server writes it; empty where it gave none. */
  updatedDate: string;
  totalAmount: number | string;
  pending: number;
  successful: number;
};

export type ReferralActivity = { name: string; status: string; closedWonDate: string };

const readReferralRecords = (body: unknown): ReferralRecords => {
  const amount = fieldOf(body, 'totalAmount');
  return {
    status: textOr(fieldOf(body, 'status'), ''),
    updatedDate: textOr(fieldOf(body, 'updatedDate'), ''),
    totalAmount: numberOr(amount, textOr(amount, '')),
    pending: amountOr(fieldOf(body, 'pendingCount'), 0),
    successful: amountOr(fieldOf(body, 'wonCount'), 0),
  };
};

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
  askAboutReferrer(userId, 'referrals', (body): ReferralActivity[] =>
    listOf(body, isRecord).map(({ name, status, closedWonDate }) => ({
      name: textOr(name, ''),
      status: textOr(status, ''),
      closedWonDate: textOr(closedWonDate, ''),
    })),
  );
