import {
  ALIGNERS_ORDERED,
  INITIATED,
  PENDING,
  REVIEW_SUBMITTED,
  WAITING_TPV_APPROVAL,
} from '@/core/constants/statuses';

import { isInLumstages, isUserOnLastAlignerOfCurrentTreatment } from './aligners';
import {
  canLumstagesStart,
  canUpcomingStart,
  isAdditionalAligners,
  isAfter8PmOfFinalAlignerDate,
  isDue,
  isReadyToWrapUp,
  isRefinement,
  isReviewPending,
  reviewStatusOf,
} from './facts';
import type { Situation } from './facts';
import { isVerdictWithheld } from './statusName';

type Facts = Situation & {
  /** How many treatments the patient has beside the main one. */
  refinementList: number;
  skyTrail: boolean;
};

/** Where the stepper stands, and in which variants it words its steps. */
type JourneyStage = {
  context: 'TMAfterSales' | 'TMRefinement';
  currentStep: number;
  currentStepType: { Yourjourney_doctors_review?: number; Yourjourney_review_outcome?: number };
  pastRefinements: number;
  futureStageType: 1 | 2;
};

const outcomes = { retainers: 1, refinement: 2, lumstages: 3, retainersWithChat: 4 };

/** The steps as a refinement journey numbers them. The first treatment's are two lower. */
const steps = {
  planning: 2,
  production: 3,
  start: 4,
  inTreatment: 5,
  lastAligner: 6,
  photos: 7,
  review: 8,
  outcome: 9,
};

type Place = { step: keyof typeof steps; outcome?: keyof typeof outcomes };

const placeOf = (facts: Facts, isRefinementJourney: boolean): Place => {
  const { treatment, now, progressType, skyTrail } = facts;
  const upcoming = treatment.upcoming_treatment;
  const refinement = isRefinement(upcoming) ? upcoming?.treatment_status : undefined;

  if (skyTrail || isDue(progressType)) {
    if (refinement === INITIATED) return { step: 'outcome', outcome: 'refinement' };
    if (refinement === ALIGNERS_ORDERED) return { step: 'production' };
    if (refinement === PENDING && upcoming?.start_date) {
      const canStart = canUpcomingStart(treatment, now) && (skyTrail || progressType === 'danger');
      return { step: canStart ? 'start' : 'production' };
    }
  }
  if (reviewStatusOf(treatment) === REVIEW_SUBMITTED) return { step: 'review' };
  if (refinement === WAITING_TPV_APPROVAL) return { step: 'planning' };
  if (isReadyToWrapUp(facts))
    return { step: 'outcome', outcome: isRefinementJourney ? 'retainersWithChat' : 'retainers' };

  const isUserLumstage = isInLumstages(treatment) || canLumstagesStart(facts);
  if (isUserLumstage || isAdditionalAligners(upcoming) || isAdditionalAligners(treatment))
    return { step: 'outcome', outcome: 'lumstages' };

  if (isUserOnLastAlignerOfCurrentTreatment(treatment)) {
    if (!isAfter8PmOfFinalAlignerDate(treatment, now)) return { step: 'lastAligner' };
    if (isReviewPending(treatment)) return { step: 'photos' };
    if (isVerdictWithheld(facts)) return { step: 'review' };
  }
  return { step: 'inTreatment' };
};

export const getPresentJourneyStage = (facts: Facts): JourneyStage => {
  const upcoming = facts.treatment.upcoming_treatment;
  const isRefinementJourney =
    isRefinement(facts.treatment) ||
    (isRefinement(upcoming) && upcoming?.treatment_status !== INITIATED);
  // Each of them stands in the stepper as a step of its own, before the present refinement.
  const pastRefinements = isRefinementJourney ? Math.max(facts.refinementList - 1, 0) : 0;
  const variant = isRefinementJourney ? 2 : 1;
  const { step, outcome } = placeOf(facts, isRefinementJourney);

  return {
    context: isRefinementJourney ? 'TMRefinement' : 'TMAfterSales',
    currentStep: steps[step] + (isRefinementJourney ? pastRefinements : -2),
    currentStepType: {
      ...(steps[step] >= steps.review && { Yourjourney_doctors_review: variant }),
      ...(outcome && { Yourjourney_review_outcome: outcomes[outcome] }),
    },
    pastRefinements,
    futureStageType: variant,
  };
};
