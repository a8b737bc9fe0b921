import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';

/** The whole screen on a phone; in a wide browser window a column as wide as a phone. */
export const PhoneColumn = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'web' ? (
    <View style={styles.window}>
      <View style={styles.column}>{children}</View>
    </View>
  ) : (
    children
  );

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#EEF3F7' },
  column: {
    flex: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE,
    boxShadow: '0 0 40px rgba(21, 35, 72, 0.08)',
  },
});
