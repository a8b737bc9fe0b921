import {
  COMPLETED,
  INITIATED,
  LUMSTAGE_REQUIRED,
  REVIEW_SUBMITTED,
} from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { offers, TM_MODAL_TYPES } from '@/core/treatment/offers';
import type { OfferFlag, OfferType } from '@/core/treatment/offers';
import {
  daysLeftToSwitch,
  isInLumstages,
  isUserOnLastAlignerOfCurrentTreatment,
  streamsOf,
} from '@/core/treatment/rules/aligners';
import type { Evaluation } from '@/core/treatment/rules/evaluateTreatment';
import {
  awaitsReviewPhotos,
  canLumstagesStart,
  isAdditionalAligners,
  isAfter8PmOfFinalAlignerDate,
  isDue,
  reviewStatusOf,
} from '@/core/treatment/rules/facts';
import type { Situation } from '@/core/treatment/rules/facts';

/** What the phone remembers of earlier pop-ups and of the photos that they wait for. */
export type PopUpFlags = Partial<Record<OfferFlag, unknown>>;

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

type Rule = (facts: PopUpFacts) => boolean;

/** The review at the end of the set still lies before the patient, and its photos are taken in the app. */
const isReviewAhead = (treatment: Treatment) =>
  !isInLumstages(treatment) &&
  isUserOnLastAlignerOfCurrentTreatment(treatment) &&
  awaitsReviewPhotos(treatment);

const isReminded = ({ treatment, now, flags }: PopUpFacts) =>
  Boolean(flags.clinic_review_initial_reminder) || daysLeftToSwitch(treatment, now) < 1;

/** "You're almost there" comes too late once the review has begun, and is never shown after that. */
export const isRetainerPopUpOutdated = (facts: PopUpFacts) =>
  facts.hasRetainerPage &&
  isUserOnLastAlignerOfCurrentTreatment(facts.treatment) &&
  isReminded(facts) &&
  (facts.clearJourneyStatus === 'refinement_refinement_pending' ||
    [REVIEW_SUBMITTED, LUMSTAGE_REQUIRED, COMPLETED].includes(reviewStatusOf(facts.treatment)));

const isTimeForRetainers: Rule = (facts) => {
  const { treatment, flags } = facts;
  const show = flags.show_retainers_last_aligner_popup;
  if (facts.isHereForSurvey || !facts.hasRetainerPage || !isReminded(facts)) return false;
  if (isInLumstages(treatment) || !isUserOnLastAlignerOfCurrentTreatment(treatment)) return false;
  if (show === 'seen' || isRetainerPopUpOutdated(facts)) return false;

  const via = flags.last_aligner_photo_upload_via_myprogress;
  const wasShown = via === 'via_myprogress_popup_shown';
  const isPhotoSent = show === 'to_show' && Boolean(flags.last_aligner_photo_upload_success);
  const isPhotoAwaited = facts.photoPromptShown || via === 'via_myprogress';
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  return isLumSmartStream1 || isLumSmartStream2 || (!wasShown && (isPhotoSent || !isPhotoAwaited));
};

/** When the treatment calls for each offer. */
const rules: Record<OfferType, Rule> = {
  [TM_MODAL_TYPES.RefinementAdditionalOCInitiatedReminder]: ({
    treatment,
    progressType,
    ...facts
  }) => {
    const upcoming = treatment.upcoming_treatment;
    return (
      facts.asksForReview &&
      isAdditionalAligners(upcoming) &&
      upcoming?.treatment_status === INITIATED &&
      isDue(progressType) &&
      !facts.flags.refinement_additional_oc_initiated_reminder
    );
  },
  [TM_MODAL_TYPES.TakePictureForClinicReview]: ({ treatment, now, flags, asksForReview }) =>
    asksForReview &&
    isReviewAhead(treatment) &&
    daysLeftToSwitch(treatment, now) === 1 &&
    isAfter8PmOfFinalAlignerDate(treatment, now) &&
    !flags.clinic_review_picture_upload_popup,
  [TM_MODAL_TYPES.StartLumStage]: (facts) =>
    canLumstagesStart(facts) && !facts.flags.start_lumstage_popup,
  [TM_MODAL_TYPES.LumStageReview]: ({ treatment, flags }) =>
    isInLumstages(treatment) &&
    awaitsReviewPhotos(treatment) &&
    Boolean(treatment.is_enable_lumstages) &&
    !flags.lumstage_review_popup,
  [TM_MODAL_TYPES.RetainerPhotoUploadForReview]: ({ treatment, flags, ...facts }) =>
    !facts.isHereForSurvey &&
    facts.hasRetainerPage &&
    reviewStatusOf(treatment) === REVIEW_SUBMITTED &&
    !flags.hide_retainers_photo_upload_for_review,
  [TM_MODAL_TYPES.ClinicReviewInitialReminder]: (facts) => {
    const { treatment, now, isHereForSurvey, asksForReview } = facts;
    if (!isUserOnLastAlignerOfCurrentTreatment(treatment) || isReminded(facts)) return false;
    const isEarly = daysLeftToSwitch(treatment, now) > 1;
    return !isHereForSurvey || (asksForReview && isReviewAhead(treatment) && isEarly);
  },
  [TM_MODAL_TYPES.RetainersLastAlignerPopup]: isTimeForRetainers,
};

/** The offers that the treatment calls for, the most pressing first. */
export const duePopUps = (facts: PopUpFacts): OfferType[] =>
  offers.map(({ type }) => type).filter((type) => rules[type](facts));
