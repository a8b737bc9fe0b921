import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';

type Props = Pick<
  ComponentProps<typeof CustomBottomSheet>,
  'isVisible' | 'scrollViewRef' | 'scrollOffset'
> & {
  onClose: () => void;
  /** As high as what it holds, unless given. */
  height?: number;
  children: ReactNode;
};

export const ReferralSheet = ({ onClose, height, children, ...sheet }: Props) => (
  <CustomBottomSheet
    {...sheet}
    handleSwipeDown={onClose}
    handleBackdropPress={onClose}
    customStyle={[styles.sheet, { height: height ?? 'auto' }]}
  >
    <SheetHandle onPress={onClose} />
    {children}
  </CustomBottomSheet>
);

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
