import type { ProgressRoutes } from '@/core/navigation/params/progress';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const progressScreens: ScreenTable<ProgressRoutes> = {
  TMMyProgress: ScreenToCome,
  ProgressDetails: ScreenToCome,
  YourJourney: ScreenToCome,
  PDFViewer: ScreenToCome,
  StatusScreen: ScreenToCome,
};
