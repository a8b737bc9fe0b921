import { useWindowDimensions } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';

import type { Stage } from './featureGeometry';

export const useStage = (): Stage => {
  const { width, height } = useWindowDimensions();
  return { width, height, columnWidth: useAppWindow().width };
};
