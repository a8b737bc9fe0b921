import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import type { Load } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';

import { FailedState } from './FailedState';

type Props = {
  load: Pick<Load<unknown>, 'status' | 'reload'>;
  /** The shape of what comes; without one a spinner shows. */
  skeleton?: ReactNode;
};

/** Stands in the place of what `useLoad` or `usePagedList` has not got. The header stays within reach. */
export const NotLoaded = ({ load: { status, reload }, skeleton }: Props) => {
  if (status === 'failed') return <FailedState onTryAgain={reload} />;
  if (status !== 'loading') return null;
  return (
    <View accessible role="progressbar" aria-label={translations.loading} style={styles.frame}>
      {skeleton ?? (
        <ActivityIndicator
          aria-hidden
          size="large"
          color={Colors.LIGHT_BLUE}
          style={styles.spinner}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexGrow: 1 },
  spinner: { flexGrow: 1, padding: 24 },
});
