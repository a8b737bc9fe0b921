import { idText } from '@/core/records/Id';
import { amountOr, isRecord, listOf, textOr } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import type { Page } from '@/core/requests/usePagedList';

export type Rank = {
  id: string;
  rankingName: string;
  position: number;
  consultation: number;
  paid: number;
};

const PAGE_SIZE = 100;

const readRanks = (body: unknown): Rank[] =>
  listOf(body, isRecord).map((row) => ({
    id: idText(row.sf_id) ?? '',
    rankingName: textOr(row.name, ''),
    position: amountOr(row.rank, 0),
    consultation: amountOr(row.no_of_appts_booked, 0),
    paid: amountOr(row.wons, 0),
  }));

const boardOf = (crmCode: string) => `/users/leaderboard/${encodeURIComponent(crmCode)}`;

export const fetchLeaderBoardDetails = (crmCode: string) =>
  apiCall(
    { API_CALL: { method: 'GET' }, url: boardOf(crmCode), extraPayload: withAlert },
    readRanks,
  );

export const fetchEntireLeaderBoard = (crmCode: string, offset: number) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `${boardOf(crmCode)}/page?limit=${PAGE_SIZE}&offset=${offset}`,
      extraPayload: silent,
    },
    (body): Page<Rank> => {
      const rows = readRanks(body);
      return { rows, next: rows.length < PAGE_SIZE ? undefined : offset + PAGE_SIZE };
    },
  );
