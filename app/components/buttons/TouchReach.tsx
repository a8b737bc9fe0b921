import { Platform, StyleSheet, View } from 'react-native';

/** A small control's `hitSlop`, for browsers, which know none: the first thing inside the control. */
export const TouchReach = ({ by }: { by: number }) =>
  Platform.OS === 'web' && (
    <View style={[styles.reach, { top: -by, right: -by, bottom: -by, left: -by }]} />
  );

const styles = StyleSheet.create({ reach: { position: 'absolute' } });
