import { IntercomService } from '@/core/chat/IntercomService';
import { navigateTo } from '@/core/navigation/navigationService';
import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { Treatment } from '@/core/records/Treatment';
import type { StatusName } from '@/core/treatment/rules/statusNames';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import { Instructions } from './Instructions';

type Props = {
  statusName: StatusName;
  treatment: Treatment | null | undefined;
  isChatRemoved: boolean;
  onPressLumstageInstruction?: () => void;
  onPressLumSmartInstruction?: () => void;
};

type Row = readonly [text: TextKey, onPress?: () => void];

const rowsFor = ({
  treatment,
  isChatRemoved,
  onPressLumstageInstruction: lumStage,
  onPressLumSmartInstruction: lumSmart,
}: Props): Record<StatusName, Row | undefined> => {
  const upcoming = treatment?.upcoming_treatment;
  const review = () => navigateTo('DentistReview');
  const status = (type: TreatmentPageName) => () => navigateTo('StatusScreen', { type });
  const beingMade = (type: TreatmentPageName): Row => [
    'your_aligners_are_being_made_for_now',
    () =>
      navigateTo('StatusScreen', {
        type,
        isEstimationAvailable: Boolean(upcoming?.estimated_delivery_date),
        deliveryDate: upcoming?.estimated_delivery_date ?? upcoming?.aligner_ordered_date,
      }),
  ];
  const plan = () =>
    navigateTo('TMRefinementPlan', {
      treatmentPlan: {
        ...upcoming?.treatment_plan,
        cc_reviewed_case_limitation: upcoming?.cc_reviewed_case_limitation,
      },
    });

  return {
    clinic_review_in_progress: ['your_review_is_in_progress'],
    clinic_review_in_progress_in_lumstage: ['as_we_review'],
    clinic_review_photo_upload: ['dont_reach_for_those_lumstage', review],
    clinic_review_resume_photo_upload: ['looks_like_your', review],
    refinement_additional_oc_initiated: isChatRemoved
      ? ['we_will_design_produce_no_chat']
      : ['we_will_design_produce', () => IntercomService.displayMessenger()],
    refinement_refinement_initiated: [
      'Cant_wait_to_start_refinements',
      status('REFINEMENTS_NEEDED'),
    ],
    multiple_aftersales_initiated: [
      'Cant_wait_to_start_aftersales',
      status('MULTIPLE_AFTERSALES_INITIATED'),
    ],
    refinement_refinement_waiting_tpv_approval: ['wanting_to_look_at_refinement_plan', plan],
    refinement_and_adoc_aligner_ordered: beingMade('REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE'),
    multiple_aftersales_aligners_ordered: beingMade('MULTIPLE_AFTERSALES_ALIGNERS_ORDERED'),
    lumstage_photo_upload: ['before_switching_aligners', lumStage],
    lumstage_photo_upload_day_2: ['keep_wearing_your_aligners_for_now', lumStage],
    lumsmart_review: ['LumSmartS2_TMDashboard_wait_for_feedback'],
    lumsmart_continue_to_next_aligner: [
      'LumSmartS2_TMDashboard_switch_aligners_instruction',
      lumSmart,
    ],
    lumsmart_request_another_submission: [
      'LumSmartS2_TMDashboard_resubmit_photo_instruction',
      lumSmart,
    ],
    lumsmart_wear_current_aligners_for_more_days: [
      'LumSmartS2_TMDashboard_current_aligners_instruction',
      lumSmart,
    ],
    lumsmart_book_appointment: ['LumSmartS2_TMDashboard_book_appointment', lumSmart],
    lumsmart_discuss_case_further: ['LumSmartS2_TMDashboard_others', lumSmart],
    // A treatment that can be started is offered by a card or a page of its own.
    refinement_refinement_pending: undefined,
    multiple_aftersales_pending: undefined,
  };
};

/** The dashboard's status row: says where the treatment stands, and leads to what there is to do. */
export const ClearJourneyStatus = (props: Props) => {
  const row = rowsFor(props)[props.statusName];
  if (!row) return null;
  const [text, onPress] = row;
  return (
    <Instructions
      instruction={translations[text]}
      instructionType="status-update"
      onPressHandler={onPress}
    />
  );
};
