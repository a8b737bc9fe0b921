import { use } from 'react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Colors } from '@/core/constants/Colors';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';

/**
 * Where a web page and its header stand in a `Modal`: clear of the keyboard, and of the phone's own
 * bar, which takes the touches of what lies under it.
 */
export const WebPageRoom = ({ children }: { children: ReactNode }) => {
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={styles.ground}>
      <KeyboardRoom
        style={[
          styles.room,
          // A margin, since the keyboard covers the bar and sets the padding.
          { marginBottom: insets?.bottom, marginLeft: insets?.left, marginRight: insets?.right },
        ]}
      >
        {children}
      </KeyboardRoom>
    </View>
  );
};

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    width: '100%',
    maxWidth: Platform.OS === 'web' ? COLUMN_WIDTH : undefined,
    alignSelf: 'center',
    backgroundColor: Colors.WHITE,
  },
  room: { flex: 1 },
});
