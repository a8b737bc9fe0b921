import type { ProgressRoutes } from '@/core/navigation/params/progress';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { ScreenToCome } from '../ScreenToCome';

export const progressScreens: ScreenTable<ProgressRoutes> = {
  TMMyProgress: ScreenToCome,
  ProgressDetails: ScreenToCome,
  YourJourney: ScreenToCome,
  PDFViewer: lazyScreen(() => import('@/treatment/photos/viewers/PDFViewer'), 'PDFViewer'),
  StatusScreen: lazyScreen(() => import('@/treatment/progress/status/StatusScreen'), 'StatusScreen'),
};
