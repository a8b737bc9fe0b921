import type { WearTimeRoutes } from '@/core/navigation/params/wearTime';

import { toCome, walk } from '../walk';

export const wearTime = walk<WearTimeRoutes>({
  WearLogSummary: toCome,
});
