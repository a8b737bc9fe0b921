import { memo, useCallback, useDeferredValue } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyState } from '@/components/loading/EmptyState';
import { FailedState } from '@/components/loading/FailedState';
import { ListFooter } from '@/components/loading/ListFooter';
import { PullToRefresh } from '@/components/loading/PullToRefresh';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { batches, flatRow, plainContent } from '@/components/loading/longList';
import { SteadyCell } from '@/components/loading/SteadyCell';
import type { PatientRow } from '@/core/records/Patient';
import { useAskAgain } from '@/core/requests/failedLoads';
import { translations } from '@/localization/translations';

import type { PatientLists, PatientPage } from './patientLists';
import { PatientsListItem } from './PatientsListItem';
import { useListsState } from './usePatientLists';

type Open = (patient: PatientRow) => void;
type Props = { lists: PatientLists; index: number; onOpen: Open };

const Separator = () => <View style={styles.separator} />;

const keyOf = ({ treatmentID }: PatientRow) => String(treatmentID);

const Row = memo(function Row({ patient, onOpen }: { patient: PatientRow; onOpen: Open }) {
  return (
    <PatientsListItem
      name={patient.name}
      status={patient.status}
      aligner={patient.aligner}
      date={patient.startDate}
      isStarred={patient.starred}
      unreadCount={patient.unreadCount}
      onPressItem={() => onOpen(patient)}
    />
  );
});

const LoadedPage = memo(function LoadedPage({
  page,
  lists,
  index,
  onOpen,
}: Props & { page: PatientPage }) {
  const renderItem = useCallback(
    ({ item }: { item: PatientRow }) => <Row patient={item} onOpen={onOpen} />,
    [onOpen],
  );
  const reload = useAskAgain(page.first === 'failed', lists.reloadFailed);

  if (page.rows.length === 0) {
    if (page.first === 'failed') return <FailedState onTryAgain={reload} />;
    return page.first === 'done' ? <EmptyState title={translations.no_patient_assigned} /> : null;
  }

  const loadMore = () => void lists.loadMore(index);
  return (
    <FlatList
      // Another search or filter is another list, which begins at its top.
      key={JSON.stringify(page.query)}
      testID={`patients-${index}`}
      data={page.rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      CellRendererComponent={SteadyCell}
      strictMode
      initialNumToRender={12}
      windowSize={5}
      {...batches}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshControl={<PullToRefresh onRefresh={() => lists.reload(index, 'pulled')} />}
      // An end is told once for each length of the list: while a slice is under way, that would be lost.
      onEndReached={page.further === 'waiting' ? loadMore : undefined}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        page.first === 'failed' ? (
          <LoadFailure message={translations.something_wrong} onTryAgain={reload} />
        ) : undefined
      }
      ListFooterComponent={
        <ListFooter
          list={{
            more: page.next > 0 ? page.further : 'none',
            loadMore,
            retryMore: () => void lists.retryMore(index),
          }}
        />
      }
      contentContainerStyle={styles.content}
    />
  );
});

/** One of the three lists. */
export const PatientsPage = (props: Props) => {
  const latest = useListsState(props.lists, ({ pages }) => pages[props.index]);
  // What arrives is drawn in pieces, between which the list scrolls on.
  const page = useDeferredValue(latest);
  return page && <LoadedPage page={page} {...props} />;
};

const styles = StyleSheet.create({
  content: { ...plainContent, paddingBottom: 32 },
  ...flatRow({ separator: { height: 2, marginHorizontal: 20, backgroundColor: '#DDDDDD' } }),
});
