import { NO_FILTER } from '../filter/filterForm';
import { createPatientLists } from './patientLists';
import type { Slice } from './patientLists';
import { formatItem } from './patientRows';

/** Lists over a server that answers each request when the test says so, in any order. */
const open = () => {
  const asked: string[] = [];
  const waiting: ((slice: Slice | undefined) => void)[] = [];
  const lists = createPatientLists(({ treatment_status, keyword }, offset) => {
    asked.push(`${treatment_status ?? 'ALL'} "${keyword}" ${offset}`);
    return new Promise((resolve) => waiting.push(resolve));
  });
  /** Without ids the request fails. */
  const answer = async (turn: number, ids?: number[], next = -1) => {
    waiting[turn]?.(
      ids && { rows: ids.map((id) => formatItem({ id, patient: { id } }, [])), next },
    );
    await Promise.resolve();
  };
  const ids = () => lists.getState().pages.map(({ rows }) => rows.map((row) => row.treatmentID));
  const loads = () => lists.getState().pages.map(({ first }) => first);
  void lists.reload();
  return { lists, asked, answer, ids, loads };
};

/** Each page has one patient, and more from offset 1. The next request is number 3. */
const loaded = async () => {
  const opened = open();
  for (const turn of [0, 1, 2]) await opened.answer(turn, [turn * 10], 1);
  return opened;
};

test('the pages load one after the other, also past an empty one, and end at 0 or -1', async () => {
  const { lists, asked, answer } = open();
  expect(asked).toHaveLength(1);
  await answer(0, [], 0);
  expect(asked).toHaveLength(2);
  await answer(1, [1], -1);
  await answer(2, [2], 0);
  for (const index of [0, 1, 2]) void lists.loadMore(index);
  expect(asked).toEqual(['ALL "" 0', 'INPROGRESS "" 0', 'COMPLETED "" 0']);
});

test('one further slice loads at a time, with the keyword of the first, and repeats nobody', async () => {
  const { lists, asked, answer, ids } = await loaded();
  lists.setKeyword(0, 'typed');
  void lists.loadMore(0);
  void lists.loadMore(0);
  await answer(3, [0, 1]);
  void lists.loadMore(1);
  expect(asked.slice(3)).toEqual(['ALL "" 1', 'INPROGRESS "" 1']);
  expect(ids()).toEqual([[0, 1], [10], [20]]);
});

test('loaded anew, rows far down stay until theirs have come, and only who has left the list goes', async () => {
  const { lists, asked, answer, ids } = await loaded();
  void lists.loadMore(0);
  await answer(3, [1, 2, 3], 4);
  void lists.reload();
  await answer(4, [9, 0], 2);
  expect(ids()[0]).toEqual([9, 0, 1, 2]);
  await answer(5, [2], 3);
  expect(ids()[0]).toEqual([9, 0, 2, 1]);
  await answer(7);
  void lists.retryMore(0);
  await answer(8, [3], 4);
  expect(ids()[0]).toEqual([9, 0, 2, 3]);
  expect(asked.slice(4)).toEqual([
    'ALL "" 0',
    'ALL "" 2',
    'INPROGRESS "" 0',
    'ALL "" 3',
    'ALL "" 3',
  ]);
});

test('a star asks for nothing, unless an answer that is under way may not know it, or it decides who is listed', async () => {
  const { lists, asked, answer } = await loaded();
  void lists.showStar(0, true);
  expect(lists.getState().pages[0]?.rows[0]?.starred).toBe(true);
  expect(asked).toHaveLength(3);
  void lists.loadMore(0);
  void lists.showStar(0, false);
  expect(asked.slice(3)).toEqual(['ALL "" 1', 'ALL "" 0']);
  for (const turn of [4, 5, 6]) await answer(turn, [turn]);
  void lists.applyFilters({ ...NO_FILTER, flagged_patients: true });
  for (const turn of [7, 8, 9]) await answer(turn, [turn]);
  void lists.showStar(7, false);
  expect(asked).toHaveLength(11);
});

test('a slice that failed is asked for again by its button, and not by a list that was drawn before', async () => {
  const { lists, asked, answer, ids } = await loaded();
  void lists.loadMore(0);
  await answer(3);
  void lists.loadMore(0);
  expect(asked).toHaveLength(4);
  void lists.retryMore(0);
  await answer(4, [1]);
  expect(ids()[0]).toEqual([0, 1]);
});

test('a late slice and an older search give way to the newest search', async () => {
  const { lists, asked, answer, ids } = await loaded();
  void lists.loadMore(0);
  for (const keyword of ['old', 'new']) void lists.search(0, keyword);
  await answer(5, [5]);
  await answer(4, [4]);
  await answer(3, [3]);
  expect(ids()[0]).toEqual([5]);
  expect(asked.slice(6)).toEqual(['INPROGRESS "new" 0']);
});

test('a search on a later page leaves the earlier ones their rows and their further slices', async () => {
  const { lists, asked, answer, ids } = await loaded();
  void lists.search(2, 'tan');
  await answer(3, [21]);
  void lists.loadMore(0);
  expect(asked.slice(3)).toEqual(['COMPLETED "tan" 0', 'ALL "" 1']);
  expect(ids()).toEqual([[0], [10], [21]]);
});

test('a failure ends the wait of every page after it, and keeps rows and offsets', async () => {
  const { lists, asked, answer, ids, loads } = await loaded();
  void lists.applyFilters({ ...NO_FILTER, flagged_patients: true });
  await answer(3);
  expect(loads()).toEqual(['failed', 'failed', 'failed']);
  expect(ids()).toEqual([[0], [10], [20]]);
  void lists.loadMore(1);
  expect(asked.slice(4)).toEqual(['INPROGRESS "" 1']);
});

test('what failed is loaded again as a whole, and what did not is left alone', async () => {
  const { lists, asked, answer, loads } = await loaded();
  void lists.reload(1);
  await answer(3);
  void lists.reloadFailed();
  await answer(4, [10]);
  await answer(5, [20]);
  expect(loads()).toEqual(['done', 'done', 'done']);
  expect(asked.slice(4)).toEqual(['INPROGRESS "" 0', 'COMPLETED "" 0']);
});

test('a closed list asks for nothing more', async () => {
  const { lists, asked, answer } = open();
  lists.stop();
  await answer(0, [1]);
  expect(asked).toHaveLength(1);
});
