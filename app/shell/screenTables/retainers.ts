import type { RetainersRoutes } from '@/core/navigation/params/retainers';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const retainersScreens: ScreenTable<RetainersRoutes> = {
  RetainerJourney: lazyScreen(() => import('@/retainers/journey/RetainerJourney'), 'RetainerJourney'),
  AboutRetainers: lazyScreen(() => import('@/retainers/about/AboutRetainers'), 'AboutRetainers'),
  RefillPurchase: lazyScreen(() => import('@/retainers/refill/RefillPurchase'), 'RefillPurchase'),
  InvisibleBraces: lazyScreen(() => import('@/retainers/story/InvisibleBraces'), 'InvisibleBraces'),
};
