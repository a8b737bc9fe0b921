import { COMPLETED, INPROGRESS } from '@/core/constants/statuses';
import { sameId } from '@/core/records/Id';
import type { PatientFilter, PatientRow } from '@/core/records/Patient';
import { createState } from '@/platform/shared/createState';

import { NO_FILTER } from '../filter/filterForm';
import { patientQuery } from './patientRows';
import type { PatientQuery } from './patientRows';

/** All, In progress and Completed. */
export const PAGE_STATUSES = [null, INPROGRESS, COMPLETED] as const;

export type Slice = { rows: readonly PatientRow[]; next: number };

export type PatientPage = Slice & {
  /** What its rows answer, and its further slices are asked with; none before the first reply. */
  query?: PatientQuery;
  /** So many of its rows have come since it was last loaded anew; those below them are older. */
  fresh: number;
  /** How the latest load of its first slice stands. A pulled list has a spinner of its own. */
  first: 'loading' | 'pulled' | 'failed' | 'done';
  further: 'waiting' | 'loading' | 'failed';
  /** The reload that it belongs to: a reply to an earlier one is dropped. */
  turn: number;
};

export type ListsState = {
  /** What the search field says with each page. */
  keywords: readonly string[];
  filter: PatientFilter;
  pages: readonly PatientPage[];
};

/**
 * Adds a slice to the fresh rows. Older ones stay below them until theirs have come: whoever has scrolled far down
 * keeps their place.
 */
const withSlice = (rows: readonly PatientRow[], fresh: number, slice: Slice) => {
  // A patient who moves down between two slices comes with both.
  const come = new Map(
    [...rows.slice(0, fresh), ...slice.rows].map((row) => [row.treatmentID, row]),
  );
  const older = slice.next > 0 ? rows.filter(({ treatmentID }) => !come.has(treatmentID)) : [];
  const room = Math.max(rows.length - come.size, 0);
  return { rows: [...come.values(), ...older.slice(0, room)], fresh: come.size, next: slice.next };
};

/**
 * The three lists of patients. They live outside React, since they also load while their screen is
 * covered, and then frozen. `fetchSlice` gives nothing where it failed.
 */
export const createPatientLists = (
  fetchSlice: (query: PatientQuery, offset: number) => Promise<Slice | undefined>,
) => {
  let turns = 0;
  const state = createState<ListsState>({
    keywords: PAGE_STATUSES.map(() => ''),
    filter: NO_FILTER,
    pages: PAGE_STATUSES.map(() => ({
      rows: [],
      fresh: 0,
      next: 0,
      first: 'loading',
      further: 'waiting',
      turn: 0,
    })),
  });
  const set = (changes: Partial<ListsState>) => state.set({ ...state.get(), ...changes });
  const change = (
    isMeant: (page: PatientPage, index: number) => boolean,
    changes: Partial<PatientPage>,
  ) =>
    set({
      pages: state
        .get()
        .pages.map((page, index) => (isMeant(page, index) ? { ...page, ...changes } : page)),
    });
  const changePage = (meant: number, changes: Partial<PatientPage>) =>
    change((_, index) => index === meant, changes);

  /** Loads this page anew and then each after it, until one fails. A failure keeps rows and offsets. */
  const reload = async (from = 0, first: 'loading' | 'pulled' = 'loading') => {
    const turn = ++turns;
    const { keywords, filter } = state.get();
    change((_, index) => index >= from, { turn, first, further: 'waiting' });
    for (const [index, status] of PAGE_STATUSES.entries()) {
      if (index < from) continue;
      const isOvertaken = () => state.get().pages[index]?.turn !== turn;
      if (isOvertaken()) return;
      const query = patientQuery(status, keywords[index] ?? '', filter);
      const slice = await fetchSlice(query, 0);
      if (isOvertaken()) return;
      if (!slice)
        return change((page, each) => each >= index && page.turn === turn, { first: 'failed' });
      const { rows = [], query: before } = state.get().pages[index] ?? {};
      const isSame = JSON.stringify(query) === JSON.stringify(before);
      changePage(index, { ...withSlice(isSame ? rows : [], 0, slice), query, first: 'done' });
      renewOlder(index);
    }
  };

  const loadSlice = async (index: number, standing: PatientPage['further']) => {
    const page = state.get().pages[index];
    if (!page?.query || page.next <= 0 || page.further !== standing) return;
    if (page.first === 'loading' || page.first === 'pulled') return;
    changePage(index, { further: 'loading' });
    const slice = await fetchSlice(page.query, page.next);
    if (state.get().pages[index]?.turn !== page.turn) return;
    if (!slice) return changePage(index, { further: 'failed' });
    changePage(index, { ...withSlice(page.rows, page.fresh, slice), further: 'waiting' });
    renewOlder(index);
  };

  const renewOlder = (index: number) => {
    const page = state.get().pages[index];
    if (page && page.fresh < page.rows.length) void loadSlice(index, 'waiting');
  };

  /** All that could not be loaded. */
  const reloadFailed = () =>
    reload(
      Math.max(
        0,
        state.get().pages.findIndex(({ first }) => first === 'failed'),
      ),
    );

  return {
    getState: state.get,
    subscribe: state.listen,
    reload,
    reloadFailed,
    /** Safe to call at any time. A slice that failed waits for `retryMore`: scrolling alone would ask without end. */
    loadMore: (index: number) => loadSlice(index, 'waiting'),
    retryMore: (index: number) => loadSlice(index, 'failed'),
    /**
     * Asks for nothing, unless the star decides who is listed, or a reply that is under way may still tell the old
     * one.
     */
    showStar: (patientID: PatientRow['patientID'], starred: boolean) => {
      const pages = state.get().pages.map((page) => ({
        ...page,
        rows: page.rows.map((row) =>
          sameId(row.patientID, patientID) ? { ...row, starred } : row,
        ),
      }));
      set({ pages });
      const isLoading = pages.some(
        ({ first, further }) => first === 'loading' || first === 'pulled' || further === 'loading',
      );
      return isLoading || state.get().filter.flagged_patients ? reload() : undefined;
    },
    setKeyword: (page: number, keyword: string) =>
      set({
        keywords: state.get().keywords.map((other, index) => (index === page ? keyword : other)),
      }),
    /** Searches this page and those after it. */
    search: (page: number, keyword = state.get().keywords[page] ?? '') => {
      set({
        keywords: state.get().keywords.map((other, index) => (index < page ? other : keyword)),
      });
      return reload(page);
    },
    applyFilters: (filter: PatientFilter) => {
      set({ filter });
      return reload();
    },
    /** What is still under way is dropped, and asks for nothing further. */
    stop: () => change(() => true, { turn: ++turns }),
  };
};

export type PatientLists = ReturnType<typeof createPatientLists>;
