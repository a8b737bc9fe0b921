import type { RetainersRoutes } from '@/core/navigation/params/retainers';

import { toCome, walk } from '../walk';

export const retainers = walk<RetainersRoutes>({
  RetainerJourney: toCome,
  AboutRetainers: toCome,
  RefillPurchase: toCome,
  PurchaseHistory: toCome,
  InvisibleBraces: toCome,
});
