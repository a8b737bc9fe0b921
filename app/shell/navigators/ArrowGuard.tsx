import { StyleSheet, View } from 'react-native';

import { isBackUnseen } from '@/core/navigation/back';

/** Keeps the second tap of a double tap from what the page below has where arrows lie. */
export const ArrowGuard = () =>
  isBackUnseen.use() ? <View collapsable={false} style={styles.overArrow} /> : null;

const styles = StyleSheet.create({
  /** As far down as any phone's status bar moves an arrow. */
  overArrow: { position: 'absolute', top: 0, left: 0, width: 72, height: 120 },
});
