import type { WearTimeRoutes } from '@/core/navigation/params/wearTime';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const wearTimeScreens: ScreenTable<WearTimeRoutes> = {
  WearLogSummary: lazyScreen(() => import('@/treatment/wearTime/log/WearLogSummary'), 'WearLogSummary'),
};
