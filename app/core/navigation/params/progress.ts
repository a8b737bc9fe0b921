import type { FromNotification } from './dashboard';

export type ProgressRoutes = {
  TMMyProgress: FromNotification | undefined;
  ProgressDetails: undefined;
  YourJourney: undefined;
  PDFViewer: undefined;
  StatusScreen: {
    type: string | undefined;
    isEstimationAvailable?: boolean;
    deliveryDate?: string | null;
    comingFrom?: string;
  };
};
