/*
 * Checks that ids are escaped before they become part of a request path.
 */
import { apiCall } from '@/core/requests/apiCall';

import { fetchEntireLeaderBoard } from './campaign/leaderboardRequests';
import { fetchReferralRecords } from './rewards/rewardRequests';

jest.mock('@/core/requests/apiCall', () => ({ apiCall: jest.fn() }));

// The slash turns into %2F, so "../a" stays one segment and cannot climb a level; ? and # cannot
// start a query or a fragment.
test('an id cannot lead out of its place in the path', async () => {
  await fetchReferralRecords('../a?b');
  await fetchEntireLeaderBoard('../a#b', 100);
  expect(jest.mocked(apiCall).mock.calls.map(([{ url }]) => url)).toEqual([
    '/obt/v1/referrer/..%2Fa%3Fb/status',
    '/users/leaderboard/..%2Fa%23b/page?limit=100&offset=100',
  ]);
});
