import { use } from 'react';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CustomBottomSheet } from './CustomBottomSheet';
import { SheetHandle } from './SheetHandle';

/** For a `CustomBottomSheet` that places its handle, or closes, in a way of its own. */
export const sheetFrame = {
  height: 'auto',
  alignItems: 'stretch',
  justifyContent: 'flex-start',
  borderTopLeftRadius: 20,
  borderTopRightRadius: 20,
} as const;

type Props = Omit<
  ComponentProps<typeof CustomBottomSheet>,
  'handleSwipeDown' | 'handleBackdropPress' | 'swipeDirection'
> & {
  onClose: () => void;
  /** False where a swipe turns a wheel. */
  canSwipe?: boolean;
  /** What it holds reaches the edges, and keeps clear of the phone's bottom edge by itself. */
  isBare?: boolean;
};

/** A sheet as high as what it holds, closed by its handle, its backdrop or a swipe. */
export const Sheet = ({
  onClose,
  canSwipe = true,
  isBare = false,
  customStyle,
  children,
  ...sheet
}: Props) => {
  const paddingBottom = 24 + (use(SafeAreaInsetsContext)?.bottom ?? 0);
  return (
    <CustomBottomSheet
      {...sheet}
      swipeDirection={canSwipe ? 'down' : null}
      handleSwipeDown={onClose}
      handleBackdropPress={onClose}
      customStyle={[sheetFrame, customStyle]}
    >
      <SheetHandle onPress={onClose} />
      {isBare ? children : <View style={[styles.content, { paddingBottom }]}>{children}</View>}
    </CustomBottomSheet>
  );
};

const styles = StyleSheet.create({ content: { gap: 12, paddingHorizontal: 20 } });
