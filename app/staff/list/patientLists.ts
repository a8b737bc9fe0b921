import { COMPLETED, INPROGRESS } from '@/core/constants/statuses';
import type { PatientFilter, PatientRow } from '@/core/records/Patient';

import { NO_FILTER } from '../filter/filterForm';
import { patientQuery } from './patientRows';
import type { PatientQuery } from './patientRows';

/** All, In progress and Completed. */
export const PAGE_STATUSES = [null, INPROGRESS, COMPLETED] as const;

export type Slice = { rows: readonly PatientRow[]; next: number };

export type PatientPage = Slice & {
  /** What its rows answer, and its further slices are asked with; none before the first reply. */
  query?: PatientQuery;
  /** How the latest load of its first slice stands. A pulled list has a spinner of its own. */
  first: 'loading' | 'pulled' | 'failed' | 'done';
  further: 'waiting' | 'loading' | 'failed';
  /** The reload that it belongs to: a reply to an earlier one is dropped. */
  turn: number;
};

export type ListsState = { keyword: string; filter: PatientFilter; pages: readonly PatientPage[] };

/** A patient who moves down between two slices comes with both. */
const withoutRepeats = (rows: readonly PatientRow[]) => [
  ...new Map(rows.map((row) => [row.treatmentID, row])).values(),
];

/**
 * The three lists of patients. They live outside React, since they also load while their screen is
 * covered, and then frozen. `fetchSlice` gives nothing where it failed.
 */
export const createPatientLists = (
  fetchSlice: (query: PatientQuery, offset: number) => Promise<Slice | undefined>,
) => {
  let turns = 0;
  let state: ListsState = {
    keyword: '',
    filter: NO_FILTER,
    pages: PAGE_STATUSES.map(() => ({
      rows: [],
      next: 0,
      first: 'loading',
      further: 'waiting',
      turn: 0,
    })),
  };
  const listeners = new Set<() => void>();

  const set = (changes: Partial<ListsState>) => {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  };
  const change = (
    isMeant: (page: PatientPage, index: number) => boolean,
    changes: Partial<PatientPage>,
  ) =>
    set({
      pages: state.pages.map((page, index) =>
        isMeant(page, index) ? { ...page, ...changes } : page,
      ),
    });
  const changePage = (meant: number, changes: Partial<PatientPage>) =>
    change((_, index) => index === meant, changes);

  /** Loads this page anew and then each after it, until one fails. A failure keeps rows and offsets. */
  const reload = async (from = 0, first: 'loading' | 'pulled' = 'loading') => {
    const turn = ++turns;
    const { keyword, filter } = state;
    change((_, index) => index >= from, { turn, first, further: 'waiting' });
    for (const [index, status] of PAGE_STATUSES.entries()) {
      if (index < from) continue;
      const isOvertaken = () => state.pages[index]?.turn !== turn;
      if (isOvertaken()) return;
      const query = patientQuery(status, keyword, filter);
      const slice = await fetchSlice(query, 0);
      if (isOvertaken()) return;
      if (!slice)
        return change((page, each) => each >= index && page.turn === turn, { first: 'failed' });
      changePage(index, { ...slice, query, first: 'done' });
    }
  };

  const loadSlice = async (index: number, standing: PatientPage['further']) => {
    const page = state.pages[index];
    if (!page?.query || page.next <= 0 || page.further !== standing) return;
    if (page.first === 'loading' || page.first === 'pulled') return;
    changePage(index, { further: 'loading' });
    const slice = await fetchSlice(page.query, page.next);
    if (state.pages[index]?.turn !== page.turn) return;
    changePage(
      index,
      slice
        ? {
            rows: withoutRepeats([...page.rows, ...slice.rows]),
            next: slice.next,
            further: 'waiting',
          }
        : { further: 'failed' },
    );
  };

  /** All that could not be loaded. */
  const reloadFailed = () =>
    reload(
      Math.max(
        0,
        state.pages.findIndex(({ first }) => first === 'failed'),
      ),
    );

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    reload,
    reloadFailed,
    /** Safe to call at any time. A slice that failed waits for `retryMore`: scrolling alone would ask without end. */
    loadMore: (index: number) => loadSlice(index, 'waiting'),
    retryMore: (index: number) => loadSlice(index, 'failed'),
    setKeyword: (keyword: string) => set({ keyword }),
    applyFilters: (filter: PatientFilter) => {
      set({ filter });
      return reload();
    },
    /** What is still under way is dropped, and asks for nothing further. */
    stop: () => change(() => true, { turn: ++turns }),
  };
};

export type PatientLists = ReturnType<typeof createPatientLists>;
