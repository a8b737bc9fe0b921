import { StyleSheet } from 'react-native';

import type { Paging } from '@/core/requests/usePagedList';
import { translations } from '@/localization/translations';

import { ActionButton } from '../buttons/ActionButton';
import { LoadFailure } from './LoadFailure';

/** Ends a paged list with what follows. Its button is for when the list cannot be scrolled further. */
export const ListFooter = ({ list: { more, loadMore, retryMore } }: { list: Paging }) => {
  if (more === 'none') return null;
  if (more === 'failed')
    return <LoadFailure message={translations.something_wrong} onTryAgain={retryMore} />;
  return (
    <ActionButton
      kind="plain"
      text={translations.app_reviews_show_more}
      isLoading={more === 'loading'}
      onPress={loadMore}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { marginVertical: 12 } });
