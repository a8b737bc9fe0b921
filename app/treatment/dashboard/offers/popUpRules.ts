import {
  APPROVED_FOR_RETAINERS,
  COMPLETED,
  INITIATED,
  LUMSTAGE_REQUIRED,
  REVIEW_SUBMITTED,
} from '@/core/constants/statuses';
import type { StorageKey } from '@/core/storage/Storage';
import { TM_MODAL_TYPES } from '@/core/treatment/dashboardConstants';
import type { TMModalType } from '@/core/treatment/dashboardConstants';

import {
  daysLeftToSwitch,
  isInLumstages,
  isUserOnLastAlignerOfCurrentTreatment,
  streamsOf,
} from '@/core/treatment/rules/aligners';
import type { Evaluation } from '@/core/treatment/rules/evaluateTreatment';
import {
  canLumstagesStart,
  isAdditionalAligners,
  isAfter8PmOfFinalAlignerDate,
  isDue,
  isReviewPending,
  reviewStatusOf,
} from '@/core/treatment/rules/facts';
import type { Situation } from '@/core/treatment/rules/facts';

/** What the pop-ups' buttons and the photo screens have left on the phone. */
export const POP_UP_FLAGS = [
  'clinic_review_initial_reminder',
  'clinic_review_picture_upload_popup',
  'refinement_additional_oc_initiated_reminder',
  'start_lumstage_popup',
  'lumstage_review_popup',
  'show_retainers_last_aligner_popup',
  'last_aligner_photo_upload_success',
  'last_aligner_photo_upload_via_myprogress',
  'hide_retainers_photo_upload_for_review',
] as const satisfies readonly StorageKey[];

export type PopUpFlags = Partial<Record<(typeof POP_UP_FLAGS)[number], unknown>>;

export type PopUpFacts = Situation &
  Pick<Evaluation, 'clearJourneyStatus'> & {
    flags: PopUpFlags;
    /** The treatment was not loaded for a switch or a photo, which have pop-ups of their own. */
    asksForReview: boolean;
    /** The patient has come to answer a survey. */
    isHereForSurvey: boolean;
    hasRetainerPage: boolean;
    /** A switch photo has been asked for; the retainers can wait until it is sent. */
    photoPromptShown: boolean;
  };

type Rule = (facts: PopUpFacts) => TMModalType | false;

const clinicalReviewModelHandler: Rule = ({ treatment, now, progressType, flags, ...facts }) => {
  if (!facts.asksForReview) return false;
  const upcoming = treatment.upcoming_treatment;
  const areMoreComing = isAdditionalAligners(upcoming) && upcoming?.treatment_status === INITIATED;
  if (areMoreComing && isDue(progressType))
    return (
      !flags.refinement_additional_oc_initiated_reminder &&
      TM_MODAL_TYPES.RefinementAdditionalOCInitiatedReminder
    );

  const isReviewAhead =
    !isInLumstages(treatment) &&
    isUserOnLastAlignerOfCurrentTreatment(treatment) &&
    isReviewPending(treatment) &&
    !treatment.off_boarding_info?.is_photo_submitted_offline;
  if (!isReviewAhead) return false;
  const daysLeft = daysLeftToSwitch(treatment, now);
  if (daysLeft > 1)
    return !flags.clinic_review_initial_reminder && TM_MODAL_TYPES.ClinicReviewInitialReminder;
  return (
    daysLeft === 1 &&
    isAfter8PmOfFinalAlignerDate(treatment, now) &&
    !flags.clinic_review_picture_upload_popup &&
    TM_MODAL_TYPES.TakePictureForClinicReview
  );
};

const handleStartLumstagePopUp: Rule = (facts) =>
  canLumstagesStart(facts) && !facts.flags.start_lumstage_popup && TM_MODAL_TYPES.StartLumStage;

const handleLumstageReviewPopUp: Rule = ({ treatment, flags }) =>
  isInLumstages(treatment) &&
  reviewStatusOf(treatment) === APPROVED_FOR_RETAINERS &&
  !treatment.off_boarding_info?.is_photo_submitted_offline &&
  Boolean(treatment.is_enable_lumstages) &&
  !flags.lumstage_review_popup &&
  TM_MODAL_TYPES.LumStageReview;

const retainerPopupAfterPhotoUpload: Rule = ({ treatment, flags, ...facts }) =>
  !facts.isHereForSurvey &&
  facts.hasRetainerPage &&
  reviewStatusOf(treatment) === REVIEW_SUBMITTED &&
  !flags.hide_retainers_photo_upload_for_review &&
  TM_MODAL_TYPES.RetainerPhotoUploadForReview;

const isReminded = ({ treatment, now, flags }: PopUpFacts) =>
  Boolean(flags.clinic_review_initial_reminder) || daysLeftToSwitch(treatment, now) < 1;

/** "You're almost there" comes too late once the review has begun, and is never shown after that. */
export const isRetainerPopUpOutdated = (facts: PopUpFacts) =>
  facts.hasRetainerPage &&
  isUserOnLastAlignerOfCurrentTreatment(facts.treatment) &&
  isReminded(facts) &&
  (facts.clearJourneyStatus === 'refinement_refinement_pending' ||
    [REVIEW_SUBMITTED, LUMSTAGE_REQUIRED, COMPLETED].includes(reviewStatusOf(facts.treatment)));

const retainerPopupOnLastAligner: Rule = (facts) => {
  const { treatment, flags } = facts;
  if (facts.isHereForSurvey || !isUserOnLastAlignerOfCurrentTreatment(treatment)) return false;
  if (!isReminded(facts)) return TM_MODAL_TYPES.ClinicReviewInitialReminder;

  const show = flags.show_retainers_last_aligner_popup;
  if (!facts.hasRetainerPage || isInLumstages(treatment)) return false;
  if (show === 'seen' || isRetainerPopUpOutdated(facts)) return false;

  const via = flags.last_aligner_photo_upload_via_myprogress;
  const wasShown = via === 'via_myprogress_popup_shown';
  const isPhotoSent = show === 'to_show' && Boolean(flags.last_aligner_photo_upload_success);
  const isPhotoAwaited = facts.photoPromptShown || via === 'via_myprogress';
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  return (
    (isLumSmartStream1 || isLumSmartStream2 || (!wasShown && (isPhotoSent || !isPhotoAwaited))) &&
    TM_MODAL_TYPES.RetainersLastAlignerPopup
  );
};

/** The pop-ups that the treatment calls for, the most pressing first. */
export const duePopUps = (facts: PopUpFacts): TMModalType[] =>
  [
    clinicalReviewModelHandler,
    handleStartLumstagePopUp,
    handleLumstageReviewPopUp,
    retainerPopupAfterPhotoUpload,
    retainerPopupOnLastAligner,
  ].flatMap((rule) => rule(facts) || []);
