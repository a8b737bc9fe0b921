import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { isVisible: boolean; onClose: () => void; children: ReactNode };

/** The frame of a correction. It cannot be swiped away: a swipe turns its wheels. */
export const EditSheet = ({ isVisible, onClose, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <CustomBottomSheet
      isVisible={isVisible}
      swipeDirection={null}
      handleBackdropPress={onClose}
      extendForTabBar
      customStyle={styles.sheet}
    >
      <SheetHandle onPress={onClose} />
      <View style={[styles.content, { paddingBottom: bottom + 20 }]}>{children}</View>
    </CustomBottomSheet>
  );
};

const styles = ScaledSheet.create({
  sheet: {
    height: 'auto',
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    borderTopLeftRadius: '20@ms',
    borderTopRightRadius: '20@ms',
  },
  content: { gap: 16, paddingHorizontal: 20 },
});
