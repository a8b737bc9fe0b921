import { Platform, useWindowDimensions } from 'react-native';

import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { useWindowSize } from '@/platform/screen/useWindowSize';

/** From this size of text on, what stood side by side stands one below the other. */
const LARGE_TEXT = 1.3;

/** The size of what the app is drawn in: in a wide browser window that is a column. */
export const useAppWindow = () => {
  const { width, height } = useWindowSize();
  const { fontScale } = useWindowDimensions();
  return {
    width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
    height,
    fontScale,
    hasLargeText: fontScale >= LARGE_TEXT,
  };
};
