import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/**
 * The size of what the whole app is drawn in, dialogs included. An Android phone may tell its window
 * without the navigation bar, which the app lies under.
 */
export const useWindowSize = (): { width: number; height: number } => {
  const window = useWindowDimensions();
  const frame = use(SafeAreaFrameContext);
  return frame?.height ? frame : window;
};
