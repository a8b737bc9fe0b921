import { dateFormatWithMonthName, formattedDateTimeString } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { formatString, translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

const typeLabels: Partial<Record<string, TextKey>> = {
  IPR: 'interproximal_reduction',
  MID_REVIEW: 'review_appointment',
  FINAL_REVIEW: 'end_review_appointment',
  FITTING: 'fitting_appointment',
  RE_SCAN: 'Appointments_type_rescan',
  EXTRACTION: 'Appointments_type_extraction',
  RE_CHECK: 'Appointments_type_recheck',
  SCAN: 'Appointments_type_scan',
};

export const getAppointmentType = (code = '') =>
  translations[typeLabels[code] ?? 'review_appointment'];

export const dateLine = (status: string | undefined, date: string | null | undefined) => {
  switch (status) {
    case 'NONE':
    case 'PREFERRED_SLOTS_REQUESTED':
      return formatString(translations.suggested_date, formatDate(date, dateFormatWithMonthName));
    case 'COULD_NOT_MAKE_IT':
    case 'PREFERRED_SLOTS_SUBMITTED':
      return translations.will_get_back;
    default:
      return formatDate(date, formattedDateTimeString);
  }
};
