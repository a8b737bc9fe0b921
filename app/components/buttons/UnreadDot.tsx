import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';

/** Sits on the top right corner of the icon that it stands beside. */
export const UnreadDot = ({ count = 0 }: { count?: number }) =>
  count > 0 ? <View testID="unread-dot" style={styles.dot} /> : null;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: Colors.WHITE,
    backgroundColor: Colors.ALIZARIN,
  },
});
