import { Platform, useWindowDimensions } from 'react-native';

import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';

/** The size of what the app is drawn in: in a wide browser window that is a column. */
export const useAppWindow = () => {
  const { width, height, fontScale } = useWindowDimensions();
  return {
    width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
    height,
    fontScale,
  };
};
