import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';

/** The loader over a screen. A header with a `zIndex` stays above it, and within reach. */
export const Busy = () => (
  // In a view of its own: on iOS it hides its neighbours from the screen reader.
  <View collapsable={false} style={StyleSheet.absoluteFill}>
    <CustomLoader />
  </View>
);
