import { useAppWindow } from '@/components/layout/useAppWindow';
import { useWindowSize } from '@/platform/screen/useWindowSize';

import type { Space } from './featureGeometry';

export const useSpace = (): Space => {
  const { width, height } = useWindowSize();
  return { width, height, columnWidth: useAppWindow().width };
};
