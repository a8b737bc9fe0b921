import { use } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { Colors } from '@/core/constants/Colors';

type Props = { isVisible: boolean; onClose: () => void; canSwipe?: boolean; children: ReactNode };

/** A sheet as high as what it holds, closed by its handle, its backdrop or a swipe. */
export const PhotoSheet = ({ isVisible, onClose, canSwipe = true, children }: Props) => {
  const edge = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <CustomBottomSheet
      isVisible={isVisible}
      swipeDirection={canSwipe ? 'down' : null}
      handleSwipeDown={onClose}
      handleBackdropPress={onClose}
      customStyle={styles.sheet}
    >
      <SheetHandle onPress={onClose} />
      <View style={[styles.content, { paddingBottom: 24 + edge }]}>{children}</View>
    </CustomBottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: {
    height: 'auto',
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.WHITE,
  },
  content: { gap: 12, paddingHorizontal: 20 },
});
