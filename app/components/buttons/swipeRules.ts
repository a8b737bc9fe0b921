import { Platform } from 'react-native';

import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

export const STRIP_MARGIN = 1;
export const STRIP_BORDER = Platform.OS === 'ios' ? 3 : 0;

/** A text is a size that scales with the screen's height. */
export const thumbSizeOf = (height: unknown) => {
  if (typeof height === 'number' && !Number.isNaN(height)) return height;
  if (typeof height !== 'string') return moderateVerticalScale(12);
  const size = Number.parseFloat(height);
  return moderateVerticalScale(Number.isNaN(size) ? 46 : size);
};

export const endPositionOf = (railWidth: number) => railWidth - (STRIP_BORDER + 2 * STRIP_MARGIN);
