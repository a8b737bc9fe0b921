import type { TextTable } from '../en/table';
import { appointments } from '../en/appointments';
import { dashboardAndReferral } from '../en/dashboardAndReferral';
import { journeyAndPhotoReview } from '../en/journeyAndPhotoReview';
import { generalAToC } from '../en/generalAToC';
import { generalDToL } from '../en/generalDToL';
import { generalMToQ } from '../en/generalMToQ';
import { generalRToS } from '../en/generalRToS';
import { generalTToZ } from '../en/generalTToZ';

export const table: TextTable = {
  ...appointments,
  ...dashboardAndReferral,
  ...journeyAndPhotoReview,
  ...generalAToC,
  ...generalDToL,
  ...generalMToQ,
  ...generalRToS,
  ...generalTToZ,
};
