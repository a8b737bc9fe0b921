import type { RetainersRoutes } from '@/core/navigation/params/retainers';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const retainersScreens: ScreenTable<RetainersRoutes> = {
  RetainerJourney: ScreenToCome,
  AboutRetainers: ScreenToCome,
  RefillPurchase: ScreenToCome,
  PurchaseHistory: ScreenToCome,
  InvisibleBraces: ScreenToCome,
};
