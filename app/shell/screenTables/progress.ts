import type { ProgressRoutes } from '@/core/navigation/params/progress';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const progressScreens: ScreenTable<ProgressRoutes> = {
  TMMyProgress: lazyScreen(() => import('@/treatment/progress/myProgress/TMMyProgress'), 'TMMyProgress'),
  ProgressDetails: lazyScreen(() => import('@/treatment/progress/steps/ProgressDetails'), 'ProgressDetails'),
  YourJourney: lazyScreen(() => import('@/treatment/progress/steps/ProgressScreen'), 'ProgressScreen'),
  PDFViewer: lazyScreen(() => import('@/treatment/photos/viewers/PDFViewer'), 'PDFViewer'),
  StatusScreen: lazyScreen(() => import('@/treatment/progress/status/StatusScreen'), 'StatusScreen'),
};
