import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * How far down a header has to move whose controls begin `top` points below the window's edge. A
 * status bar around a camera's cut-out is over 60 high, and takes the touches of what lies under it.
 */
export const useStatusBarShift = (top: number) =>
  Math.max(0, (use(SafeAreaInsetsContext)?.top ?? 0) - top);
