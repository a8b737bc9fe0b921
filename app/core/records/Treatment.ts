import type { Id } from './Id';
import { isRecord } from './readRecord';

interface CareTeamMember {
  readonly id?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  /** Address of the picture; the server spells it so. */
  readonly avtar?: string;
}

interface TreatmentDoctor {
  readonly id?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  readonly clinic?: string;
}

interface TreatmentPatient {
  readonly id?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  readonly crm_code?: string;
  /** Photos go out small while the phone is not on Wi-Fi. */
  readonly upload_on_wifi?: boolean;
}

export interface TreatmentPlan {
  /** Address of the plan's video. */
  readonly treatment_plan?: string | null;
  /** Addresses of the same video from each side. */
  readonly top_view?: string | null;
  readonly bottom_view?: string | null;
  readonly left_view?: string | null;
  readonly right_view?: string | null;
  readonly front_view?: string | null;
  readonly d3_viewer?: { readonly url?: string } | null;
  readonly smile_summary_url?: string | null;
}

export interface PhotoUploadSpecification {
  readonly number_of_photos_required?: number;
  readonly instruction_type?: string;
  readonly photo_view_list?: readonly string[] | string;
  readonly next_upload_date?: string | null;
  readonly last_submission_status?: string | null;
  /** Outcome of the last review. */
  readonly last_instruction?: string | null;
  readonly last_instruction_args?: { readonly days_to_wear?: number } | null;
  readonly lum_stage_aligner_switch_allowed?: boolean;
  readonly details?: readonly string[] | null;
}

/** Dates are ISO 8601 texts. The upcoming treatment is a treatment too. */
export interface Treatment {
  readonly id?: Id;
  readonly treatment_status?: string;
  readonly opportunity_type?: string | null;
  readonly opportunity_source?: string | null;
  readonly refinement_type?: string | null;
  readonly app_on_boarding_status?: string | null;
  readonly start_date?: string | null;
  readonly end_date?: string | null;
  readonly onboarding_date?: string | null;
  readonly offboarding_date?: string | null;
  readonly last_aligner_date?: string | null;
  readonly next_aligner_date?: string | null;
  readonly aligner_ordered_date?: string | null;
  readonly estimated_delivery_date?: {
    readonly from?: string | null;
    readonly to?: string | null;
  } | null;
  readonly current_aligner?: number;
  readonly no_of_aligner?: number;
  /** Those of its LumStage series, which `no_of_aligner` does not count. */
  readonly no_of_aligner_lumstage?: number;
  /** Counts on through the planned set and the LumStage aligners after it. */
  readonly aligner_in_effect?: number;
  readonly clubbed_set_aligner_count?: number;
  readonly clubbed_lum_aligner_count?: number;
  /** Ids of the treatments that belong together. */
  readonly clubbed_ids?: readonly Id[];
  readonly is_enable_lumstages?: boolean;
  readonly is_lum_plus?: boolean;
  readonly is_skip_aligner?: boolean;
  readonly skipped_to_date?: string | null;
  readonly switch_photo_upload_skipped?: boolean;
  readonly is_app_off_boarding_pending?: boolean;
  readonly off_boarding_info?: {
    readonly status?: string | null;
    readonly is_photo_submitted_offline?: boolean;
  } | null;
  readonly upcoming_treatment?: Treatment | null;
  readonly photo_upload_specifications?: readonly PhotoUploadSpecification[] | null;
  readonly treatment_plan?: TreatmentPlan | null;
  readonly treatment_plan_in_effect?: TreatmentPlan | null;
  readonly cc_reviewed_case_limitation?: string | null;
  readonly final_image?: string | null;
  readonly patient?: TreatmentPatient | null;
  readonly employee?: CareTeamMember | null;
  readonly doctor?: TreatmentDoctor | null;
  readonly doctor_name?: string | null;
}

export const isTreatment = (value: unknown): value is Treatment => isRecord(value);

/** The state of the day's wear timer, as the server last told it. */
export interface WearTime {
  readonly is_paused?: boolean;
  readonly pause_start_time_in_utc?: string | null;
  /** Seconds that the day has lost to pauses. */
  readonly pause_duration?: number | null;
}

export const isWearTime = (value: unknown): value is WearTime => isRecord(value);
