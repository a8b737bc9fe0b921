import type { Treatment } from '@/core/records/Treatment';

import type { FromNotification } from './dashboard';

export type ProgressRoutes = {
  TMMyProgress: FromNotification | undefined;
  ProgressDetails: undefined;
  YourJourney: undefined;
  PDFViewer: undefined;
  StatusScreen: {
    type: string | undefined;
    isEstimationAvailable?: boolean;
    deliveryDate?: Treatment['estimated_delivery_date' | 'aligner_ordered_date'];
    comingFrom?: string;
  };
};
