import { idIn } from './Id';
import { eitherOf, flag, listReader, number, recordReader, text, utcMoment } from './recordReader';
import type { Read, RecordOf } from './recordReader';

const readCareTeamMember = recordReader('CareTeamMember', {
  id: idIn,
  first_name: text,
  last_name: text,
  /** Address of the picture; the server spells it so. */
  avtar: text,
});

const readDoctor = recordReader('TreatmentDoctor', {
  id: text,
  first_name: text,
  last_name: text,
  clinic: text,
});

const readPatient = recordReader('TreatmentPatient', {
  id: idIn,
  first_name: text,
  last_name: text,
  crm_code: text,
  /** Photos go out small while the phone is not on Wi-Fi. */
  upload_on_wifi: flag,
});

const readPlan = recordReader('TreatmentPlan', {
  /** Address of the plan's video. */
  treatment_plan: text,
  /** Addresses of the same video from each side. */
  top_view: text,
  bottom_view: text,
  left_view: text,
  right_view: text,
  front_view: text,
  d3_viewer: recordReader('TreatmentPlan.d3_viewer', { url: text }),
  smile_summary_url: text,
});
export type TreatmentPlan = NonNullable<ReturnType<typeof readPlan>>;

const readSpecification = recordReader('PhotoUploadSpecification', {
  number_of_photos_required: number,
  instruction_type: text,
  photo_view_list: eitherOf(text, listReader(text)),
  next_upload_date: text,
  last_submission_status: text,
  /** Outcome of the last review. */
  last_instruction: text,
  last_instruction_args: recordReader('last_instruction_args', { days_to_wear: number }),
  lum_stage_aligner_switch_allowed: flag,
  details: listReader(text),
});
export type PhotoUploadSpecification = NonNullable<ReturnType<typeof readSpecification>>;

/** Dates are ISO 8601 texts. The upcoming treatment is a treatment too. */
const treatmentFields = {
  id: idIn,
  treatment_status: text,
  opportunity_type: text,
  opportunity_source: text,
  refinement_type: text,
  app_on_boarding_status: text,
  start_date: text,
  end_date: text,
  onboarding_date: text,
  offboarding_date: text,
  last_aligner_date: text,
  next_aligner_date: text,
  aligner_ordered_date: text,
  estimated_delivery_date: recordReader('estimated_delivery_date', { from: text, to: text }),
  current_aligner: number,
  no_of_aligner: number,
  /** Those of its LumStage series, which `no_of_aligner` does not count. */
  no_of_aligner_lumstage: number,
  /** Counts on through the planned set and the LumStage aligners after it. */
  aligner_in_effect: number,
  clubbed_set_aligner_count: number,
  clubbed_lum_aligner_count: number,
  /** Ids of the treatments that belong together. */
  clubbed_ids: listReader(idIn),
  is_enable_lumstages: flag,
  is_lum_plus: flag,
  is_skip_aligner: flag,
  skipped_to_date: text,
  switch_photo_upload_skipped: flag,
  is_app_off_boarding_pending: flag,
  off_boarding_info: recordReader('off_boarding_info', {
    status: text,
    is_photo_submitted_offline: flag,
  }),
  photo_upload_specifications: listReader(readSpecification),
  treatment_plan: readPlan,
  treatment_plan_in_effect: readPlan,
  cc_reviewed_case_limitation: text,
  final_image: text,
  patient: readPatient,
  employee: readCareTeamMember,
  doctor: readDoctor,
  doctor_name: text,
};

export interface Treatment extends RecordOf<typeof treatmentFields> {
  readonly upcoming_treatment?: Treatment;
}

/** Null where there is none, and nothing while that is not known. */
export type HeldTreatment = Treatment | null | undefined;

export const readTreatment: Read<Treatment> = recordReader('Treatment', {
  ...treatmentFields,
  upcoming_treatment: (sent) => readTreatment(sent),
});

/** The state of the day's wear timer, as the server last told it. */
export const readWearTime = recordReader('WearTime', {
  is_paused: flag,
  pause_start_time_in_utc: utcMoment,
  /** Seconds that the day has lost to pauses. */
  pause_duration: number,
});
export type WearTime = NonNullable<ReturnType<typeof readWearTime>>;
