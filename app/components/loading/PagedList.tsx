import type { ReactElement, ReactNode, Ref } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { FlatListProps } from 'react-native';

import type { PagedRows } from '@/core/requests/usePagedList';

import { ListFooter } from './ListFooter';
import { NotLoaded } from './NotLoaded';
import { PullToRefresh } from './PullToRefresh';

type Props<Row> = Omit<FlatListProps<Row>, 'data' | 'onRefresh' | 'ListEmptyComponent'> & {
  list: PagedRows<Row>;
  /** Shows only once the server has said that there are no rows. */
  empty: ReactElement;
  skeleton?: ReactNode;
  /** For a pull that is to load more than this list. */
  onRefresh?: () => Promise<unknown>;
  ref?: Ref<FlatList<Row>>;
};

/** Draws what `usePagedList` holds: loading, failed, empty or full, to be pulled and scrolled on. */
export const PagedList = <Row,>({
  list,
  empty,
  skeleton,
  onRefresh = list.reload,
  contentContainerStyle,
  ...rest
}: Props<Row>) => (
  <FlatList
    data={list.rows}
    onEndReached={list.loadMore}
    onEndReachedThreshold={0.5}
    refreshControl={<PullToRefresh onRefresh={onRefresh} />}
    ListEmptyComponent={
      list.status === 'loaded' && list.more === 'none' ? (
        empty
      ) : (
        <NotLoaded load={list} skeleton={skeleton} />
      )
    }
    ListFooterComponent={<ListFooter list={list} />}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    {...rest}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
