import { dateOnly, noon } from './clock';

export type PhotoSpecification = {
  number_of_photos_required: number;
  instruction_type: string;
  photo_view_list: string[];
  next_upload_date: string | null;
  last_submission_status: string | null;
  last_instruction: string | null;
  last_instruction_args: { days_to_wear: number } | null;
  lum_stage_aligner_switch_allowed: boolean;
  details: string[] | null;
};

export type Treatment = {
  id: string;
  treatment_status: string;
  opportunity_type: string;
  refinement_type: string | null;
  app_on_boarding_status: string;
  start_date: string | null;
  end_date: string | null;
  last_aligner_date: string | null;
  next_aligner_date: string | null;
  current_aligner: number;
  aligner_in_effect: number;
  no_of_aligner: number;
  clubbed_set_aligner_count: number;
  clubbed_lum_aligner_count: number;
  clubbed_ids: string[];
  photo_upload_specifications: PhotoSpecification[];
  upcoming_treatment: Treatment | null;
  off_boarding_info: { status: string; is_photo_submitted_offline: boolean } | null;
  [field: string]: unknown;
};

/** A treatment with what the app never sees whole: its rhythm and the days of its switches. */
export type Course = {
  treatment: Treatment;
  daysAnAligner: number;
  switches: { date: string; aligner: number }[];
};

export const plainPhotos: PhotoSpecification = {
  number_of_photos_required: 1,
  instruction_type: 'NORMAL',
  photo_view_list: ['FRONT'],
  next_upload_date: null,
  last_submission_status: null,
  last_instruction: null,
  last_instruction_args: null,
  lum_stage_aligner_switch_allowed: true,
  details: null,
};

export type Plan = {
  id: string;
  status: string;
  aligners: number;
  /** The aligner worn now; 0 before the start. */
  wearing: number;
  daysAnAligner: number;
  lastSwitch: number;
  more?: Partial<Treatment>;
};

/** What the orthodontist planned for a treatment: its video, its 3D viewer and its document. */
const planOf = (treatmentId: string) => ({
  treatment_plan: `{backend}/videos/teeth-simulation.mp4?treatment=${treatmentId}`,
  d3_viewer: { url: `{backend}/plans/${treatmentId}/viewer` },
  smile_summary_url: `{backend}/website/files/Smile%20summary.pdf?treatment=${treatmentId}`,
});

/** A course whose dates follow from the aligner worn now and the day on which it was put in. */
export const course = ({
  id,
  status,
  aligners,
  wearing,
  daysAnAligner,
  lastSwitch,
  more,
}: Plan): Course => {
  const firstDay = lastSwitch - Math.max(wearing - 1, 0) * daysAnAligner;
  const begun = wearing > 0;
  return {
    daysAnAligner,
    switches: Array.from({ length: wearing }, (_, index) => ({
      date: dateOnly(firstDay + index * daysAnAligner),
      aligner: index + 1,
    })),
    treatment: {
      id,
      treatment_status: status,
      opportunity_type: 'AFTER_SALES',
      refinement_type: null,
      app_on_boarding_status: begun ? 'PHOTO_UPLOADED' : 'PENDING',
      start_date: begun ? noon(firstDay) : null,
      end_date: begun ? noon(firstDay + aligners * daysAnAligner) : null,
      onboarding_date: begun ? noon(firstDay) : null,
      offboarding_date: null,
      last_aligner_date: begun ? noon(lastSwitch) : null,
      next_aligner_date: begun ? noon(lastSwitch + daysAnAligner) : null,
      current_aligner: Math.max(wearing, 1),
      aligner_in_effect: Math.max(wearing, 1),
      no_of_aligner: aligners,
      no_of_aligner_lumstage: 0,
      clubbed_set_aligner_count: aligners,
      clubbed_lum_aligner_count: 0,
      clubbed_ids: [id],
      is_enable_lumstages: false,
      is_lum_plus: false,
      is_skip_aligner: false,
      skipped_to_date: null,
      switch_photo_upload_skipped: false,
      is_app_off_boarding_pending: false,
      aligner_ordered_date: noon(firstDay - 30),
      estimated_delivery_date: null,
      off_boarding_info: null,
      upcoming_treatment: null,
      photo_upload_specifications: [{ ...plainPhotos }],
      final_image: null,
      treatment_plan: planOf(id),
      treatment_plan_in_effect: planOf(id),
      cc_reviewed_case_limitation: null,
      doctor: {
        id: 'drlim',
        name: 'Dr. Grace Lim',
        first_name: 'Grace',
        last_name: 'Lim',
        clinic: 'Smile Studio',
      },
      doctor_name: 'Dr. Grace Lim',
      employee: {
        id: 'farah',
        name: 'Farah Aziz',
        first_name: 'Farah',
        last_name: 'Aziz',
        avtar: '{backend}/pictures/banners/portrait.png',
      },
      patient: { upload_on_wifi: false },
      ...more,
    },
  };
};
