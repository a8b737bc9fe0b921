import type { ProgressRoutes } from '@/core/navigation/params/progress';

import { toCome, walk } from '../walk';

export const progress = walk<ProgressRoutes>({
  TMMyProgress: toCome,
  ProgressDetails: toCome,
  YourJourney: toCome,
  PDFViewer: {
    person: 'wira',
    params: { source: { uri: 'http://localhost/website/files/plan.pdf' } },
    shows: 'Back Icon',
  },
  StatusScreen: {
    person: 'dewi',
    params: { type: 'ALIGNERS_ORDERED', deliveryDate: '2024-03-01' },
    shows: (texts) => texts.estimated_delivery_date,
  },
});
