import { anything, flag, listReader, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

export const imageTypes = ['front_view', 'lower_view', 'upper_view', 'side_view'] as const;

export type Pose = (typeof imageTypes)[number];

/** One of the four photos of the smile assessment. */
export interface AssessmentPhoto {
  readonly id: number;
  readonly pose: Pose;
  /** Address of the picture; empty while there is none. */
  readonly src: string;
  readonly imageView: string;
  readonly imageKey?: string;
  readonly rejected?: boolean;
}

const readPreferredLeadSlot = recordReader('PreferredLeadSlot', {
  startTime: text,
  endTime: text,
  isAvailableAllDay: flag,
});
export interface PreferredLeadSlot extends RecordIn<typeof readPreferredLeadSlot> {}

const readConsentSigner = recordReader('ConsentSigner', {
  name: text,
  nric_number: text,
  date: text,
  signature_url: text,
});
export interface ConsentSigner extends RecordIn<typeof readConsentSigner> {}

const readConsentFormData = recordReader('ConsentFormData', {
  patient: readConsentSigner,
  parent: readConsentSigner,
});
export interface ConsentFormData extends RecordIn<typeof readConsentFormData> {}

const readLeadAppointment = recordReader('LeadAppointment', {
  status: text,
  appt_date: text,
  appt_slots: listReader(readPreferredLeadSlot),
  clinic_checkin: flag,
  /** Only whether it is there counts. */
  reschedule_appt_slots: anything,
});
export interface LeadAppointment extends RecordIn<typeof readLeadAppointment> {}

const readLeadClinic = recordReader('LeadClinic', {
  address: text,
  billing_address: text,
  location_link: text,
  name: text,
  phone_number: text,
  place_id: text,
  street: text,
});
export interface LeadClinic extends RecordIn<typeof readLeadClinic> {}

const readLeadOwner = recordReader('LeadOwner', {
  name: text,
  phone_number: text,
});
export interface LeadOwner extends RecordIn<typeof readLeadOwner> {}

const readLeadOpportunity = recordReader('LeadOpportunity', {
  case_acceptance: text,
  consent_form_data: readConsentFormData,
  consent_form_url: text,
  experiment_flag: flag,
  feedback_submitted: flag,
  opp_id: text,
  opp_photo_rejection_reason: text,
  opp_rejection_reason: text,
  wow_identifier: text,
  lumcal_appt_date: text,
  photo1_rejected: flag,
  photo2_rejected: flag,
  photo3_rejected: flag,
  photo4_rejected: flag,
  appointment: readLeadAppointment,
  clinic: readLeadClinic,
  csowner: readLeadOwner,
});
export interface LeadOpportunity extends RecordIn<typeof readLeadOpportunity> {}

/** A prospect as the leads service sends them. */
export const readLeadRecord = recordReader('LeadRecord', {
  age_category: text,
  city_of_residence: text,
  country_code: text,
  describe_your_teeth: text,
  email: text,
  invisible_braces_concern: text,
  name: text,
  obt_drop_off: text,
  occupation: text,
  opportunity_source: text,
  phone: text,
  phone_isd_code: text,
  phone_number: text,
  preferred_call_timings: text,
  status: text,
  treatment_goals: text,
  updated_at: text,
  front_view: text,
  lower_view: text,
  upper_view: text,
  side_view: text,
  picture_upload_1: text,
  picture_upload_2: text,
  picture_upload_3: text,
  picture_upload_4: text,
  opportunity: readLeadOpportunity,
});
export interface LeadRecord extends RecordIn<typeof readLeadRecord> {}
