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
  StatusScreen: toCome,
});
