/** Status screens on which the patient waits for aligners. */
export const STATUS_SCREEN_TYPES = {
  REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE: 'REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE',
  ALIGNERS_ORDERED: 'ALIGNERS_ORDERED',
  ALIGNERS_BEING_MADE: 'ALIGNERS_BEING_MADE',
  MULTIPLE_AFTERSALES_ALIGNERS_ORDERED: 'MULTIPLE_AFTERSALES_ALIGNERS_ORDERED',
} as const;

const treatmentSurveys = [
  'NPS_SURVEY',
  'OVERALL_CSAT_SURVEY',
  'CC_CSAT_SURVEY',
  'LP_CC_CSAT_SURVEY',
] as const;

export type TreatmentSurvey = (typeof treatmentSurveys)[number];

/** Notifications and links of these types open the survey sheet. */
export const SURVEY_TYPES: readonly string[] = treatmentSurveys;

/** What the analytics call an appointment, by the server's code. */
export const appointmentTypes: Readonly<Record<string, string>> = {
  FITTING: 'Fitting',
  IPR: 'IPR',
  FINAL_REVIEW: 'End Treatment Review',
  MID_REVIEW: 'Review',
  ZUZ: 'ZUZ',
  EXTRACTION: 'Extraction',
  RE_SCAN: 'Re-scan',
  RE_CHECK: 'Re-check',
  SCAN: 'Scan',
};

/** Days on which a reminder to switch comes; a setting holds one or both. */
export const reminderDaysOptions = { sameDay: 'SAME', dayBefore: 'BEFORE' } as const;

export const PERMISSION_RESULTS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  LIMITED: 'limited',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
} as const;

/** A person has a list of them. */
export const ROLES = {
  DOCTOR: 'DOCTOR',
  PATIENT: 'PATIENT',
  EMPLOYEE: 'EMPLOYEE',
  CUSTOMER: 'CUSTOMER',
} as const;

// Photo views: also the keys of their captions, and in capitals what the server calls them.
export const front = 'front';
export const upper = 'upper';
export const lower = 'lower';
export const right = 'right';
export const left = 'left';

// What a new lead is filed under: by itself, or coming from the warranty of a device.
export const ONBOARDINGFLOW_APP = 'Onboarding Flow - App';
export const VEVOZUZUZA = 'VEVozuzuza';
