import { appointments } from './appointments';
import { dashboardAndReferral } from './dashboardAndReferral';
import { journeyAndPhotoReview } from './journeyAndPhotoReview';
import { stagesBeforeTreatment } from './stagesBeforeTreatment';
import { generalAToC } from './generalAToC';
import { generalDToL } from './generalDToL';
import { generalMToQ } from './generalMToQ';
import { generalRToS } from './generalRToS';
import { generalTToZ } from './generalTToZ';

/** Every text of the app. The other tables hold the same keys in the same order. */
export const table = {
  // Without a prototype, browsers fill an object of this size three times as fast.
  __proto__: null,
  ...appointments,
  ...dashboardAndReferral,
  ...journeyAndPhotoReview,
  ...stagesBeforeTreatment,
  ...generalAToC,
  ...generalDToL,
  ...generalMToQ,
  ...generalRToS,
  ...generalTToZ,
};

export type TextTable = Omit<typeof table, '__proto__'>;
