import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';

/** A screen that the loader covers while something is under way. */
export const Busy = ({ isBusy, children }: { isBusy: boolean; children: ReactNode }) => (
  <View style={styles.screen}>
    {children}
    {/* In a view of its own: on iOS it hides its neighbours from the screen reader. */}
    {isBusy && (
      <View collapsable={false} style={StyleSheet.absoluteFill}>
        <CustomLoader />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
