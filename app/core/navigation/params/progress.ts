import type { Treatment } from '@/core/records/Treatment';

import type { FromNotification } from './dashboard';

export type ProgressRoutes = {
  TMMyProgress: (FromNotification & { alignerNumber?: number; refreshHome?: boolean }) | undefined;
  ProgressDetails: undefined;
  YourJourney: undefined;
  PDFViewer: { source: { uri: string; cache?: boolean } };
  StatusScreen: {
    type: string | undefined;
    isEstimationAvailable?: boolean;
    deliveryDate?: Treatment['estimated_delivery_date' | 'aligner_ordered_date'];
    comingFrom?: string;
  };
};
