import { isRecord } from './readRecord';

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

export interface PreferredLeadSlot {
  readonly startTime?: string;
  readonly endTime?: string;
  readonly isAvailableAllDay?: boolean;
}

export interface ConsentSigner {
  readonly name?: string;
  readonly nric_number?: string;
  readonly date?: string;
  readonly signature_url?: string;
}

export interface ConsentFormData {
  readonly patient?: ConsentSigner | null;
  readonly parent?: ConsentSigner | null;
}

type Text = string | null;

export interface LeadAppointment {
  readonly status?: Text;
  readonly appt_date?: Text;
  readonly appt_slots?: readonly PreferredLeadSlot[] | null;
  readonly clinic_checkin?: boolean | null;
  /** Only whether it is there counts. */
  readonly reschedule_appt_slots?: unknown;
}

export interface LeadClinic {
  readonly address?: Text;
  readonly billing_address?: Text;
  readonly location_link?: Text;
  readonly name?: Text;
  readonly phone_number?: Text;
  readonly place_id?: Text;
  readonly street?: Text;
}

export interface LeadOwner {
  readonly name?: string;
  readonly phone_number?: string;
}

export interface LeadOpportunity {
  readonly case_acceptance?: Text;
  readonly consent_form_data?: ConsentFormData | null;
  readonly consent_form_url?: Text;
  readonly experiment_flag?: boolean | null;
  readonly feedback_submitted?: boolean | null;
  readonly opp_id?: Text;
  readonly opp_photo_rejection_reason?: Text;
  readonly opp_rejection_reason?: Text;
  readonly wow_identifier?: Text;
  readonly lumcal_appt_date?: Text;
  readonly photo1_rejected?: boolean | null;
  readonly photo2_rejected?: boolean | null;
  readonly photo3_rejected?: boolean | null;
  readonly photo4_rejected?: boolean | null;
  readonly appointment?: LeadAppointment | null;
  readonly clinic?: LeadClinic | null;
  readonly csowner?: LeadOwner | null;
}

/** A prospect as the leads service sends them. */
export interface LeadRecord {
  readonly age_category?: Text;
  readonly city_of_residence?: Text;
  readonly country_code?: Text;
  readonly describe_your_teeth?: Text;
  readonly email?: Text;
  readonly invisible_braces_concern?: Text;
  readonly name?: Text;
  readonly obt_drop_off?: Text;
  readonly occupation?: Text;
  readonly opportunity_source?: Text;
  readonly phone?: Text;
  readonly phone_isd_code?: Text;
  readonly phone_number?: Text;
  readonly preferred_call_timings?: Text;
  readonly status?: Text;
  readonly treatment_goals?: Text;
  readonly updated_at?: Text;
  readonly front_view?: Text;
  readonly lower_view?: Text;
  readonly upper_view?: Text;
  readonly side_view?: Text;
  readonly picture_upload_1?: Text;
  readonly picture_upload_2?: Text;
  readonly picture_upload_3?: Text;
  readonly picture_upload_4?: Text;
  readonly opportunity?: LeadOpportunity | null;
}

export const isLeadRecord = (value: unknown): value is LeadRecord => isRecord(value);
