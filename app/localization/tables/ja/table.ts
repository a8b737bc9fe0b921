import type { TextTable } from '../en/table';
import { appointments } from './appointments';
import { dashboardAndReferral } from './dashboardAndReferral';
import { journeyAndPhotoReview } from './journeyAndPhotoReview';
import { stagesBeforeTreatment } from './stagesBeforeTreatment';
import { generalAToC } from './generalAToC';
import { generalDToL } from './generalDToL';
import { generalMToQ } from './generalMToQ';
import { generalRToS } from './generalRToS';
import { generalTToZ } from './generalTToZ';

export const table: TextTable = {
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
