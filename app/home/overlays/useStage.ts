import { useAppWindow } from '@/components/layout/useAppWindow';
import { useWindowSize } from '@/platform/screen/useWindowSize';

import type { Stage } from './featureGeometry';

export const useStage = (): Stage => {
  const { width, height } = useWindowSize();
  return { width, height, columnWidth: useAppWindow().width };
};
