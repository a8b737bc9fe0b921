import { idText } from '@/core/records/Id';
import { needed, number, readList, recordReader, text } from '@/core/records/recordReader';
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

const readRow = recordReader('Rank', {
  sf_id: needed(idText, ''),
  name: needed(text, ''),
  rank: needed(number, 0),
  no_of_appts_booked: needed(number, 0),
  wons: needed(number, 0),
});

const readRanks = (body: unknown): Rank[] =>
  readList(body, readRow).map((row) => ({
    id: row.sf_id,
    rankingName: row.name,
    position: row.rank,
    consultation: row.no_of_appts_booked,
    paid: row.wons,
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
