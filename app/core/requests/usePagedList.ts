import { useState } from 'react';

import { answerOf, isBody } from './answers';
import type { Answer } from './apiCall';
import { useLoad } from './useLoad';
import type { Load } from './useLoad';

export type Page<Row> = {
  rows: readonly Row[];
  /** Where the following page starts. The last page has none, or 0. */
  next?: number;
};

export type Paging = {
  /** What there is beyond the rows that show. */
  more: 'none' | 'waiting' | 'loading' | 'failed';
  /** Safe to call at any time. A page that failed waits for `retryMore`: scrolling alone would ask without end. */
  loadMore: () => void;
  retryMore: () => void;
};

export type PagedRows<Row> = Paging &
  Pick<Load<unknown>, 'status' | 'isReloading' | 'isStale' | 'reload'> & {
    /** Empty also before they are loaded: `status` tells. */
    rows: readonly Row[];
    changeRows: (changed: (rows: readonly Row[]) => readonly Row[]) => void;
  };

/** Every reply makes its own, so a page that was asked for before a reload finds no place to go. */
type Gap = { start: number };

const withGap = <Row>({ rows, next }: Page<Row>) => ({
  rows,
  gap: next ? { start: next } : undefined,
});

const noRows: readonly never[] = [];

/**
 * A list that comes page by page, from `request(start, ...args)`; the first page starts at 0. `args`
 * are those of `useLoad`: another search or filter is another list.
 */
export const usePagedList = <Args extends readonly unknown[], Row>(
  request: (start: number, ...args: Args) => Promise<Answer<Page<Row>>>,
  args: Readonly<Args> | null,
): PagedRows<Row> => {
  const { body, change, ...list } = useLoad(async (...subject: Args) => {
    const page = await request(0, ...subject);
    return isBody(page) ? withGap(page) : undefined;
  }, args);
  const gap = body?.gap;

  // A list may still hold the `loadMore` of an earlier drawing.
  const [asked] = useState(() => new WeakMap<Gap, 'loading' | 'failed'>());
  const [last, setLast] = useState<{ gap: Gap; more: 'loading' | 'failed' }>();
  const more = !gap ? 'none' : last?.gap === gap ? last.more : 'waiting';

  const fill = async (standing?: 'failed') => {
    if (!gap || !args || list.isReloading || asked.get(gap) !== standing) return;
    asked.set(gap, 'loading');
    setLast({ gap, more: 'loading' });
    const page = await answerOf(() => request(gap.start, ...args));
    if (isBody(page)) {
      const added = withGap(page);
      change((current) =>
        current.gap === gap ? { ...added, rows: [...current.rows, ...added.rows] } : current,
      );
    } else {
      asked.set(gap, 'failed');
      setLast((current) => (current?.gap === gap ? { gap, more: 'failed' } : current));
    }
  };

  return {
    ...list,
    rows: body?.rows ?? noRows,
    more,
    loadMore: () => void fill(),
    retryMore: () => void fill('failed'),
    changeRows: (changed) => change((current) => ({ ...current, rows: changed(current.rows) })),
  };
};
