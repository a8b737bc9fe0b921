import type { Routes } from '@/core/navigation/params/Routes';

import type { Step } from './journeySteps';

type Journey = Routes['YourJourney'];

type StepTarget =
  | { opens: 'myProgress' }
  | { opens: 'details'; progressStage: string | undefined; isPastStage: boolean }
  | { opens: 'sheet'; futureStage: string };

/** These stand for a whole treatment: its photos and figures say more than a page would. */
const progressStages: readonly string[] = [
  'Yourjourney_smile_assessment',
  'Yourjourney_main_treatment',
  'Yourjourney_refinement',
];

const variantOf = (stage: string, { context, currentStepType }: Journey) => {
  if (stage === 'Yourjourney_doctors_review') return context === 'TMRefinement' ? 2 : 1;
  return currentStepType?.[stage];
};

/** What a tap on a card opens. */
export const stepTarget = ({ stage, id }: Step, journey: Journey): StepTarget => {
  if (progressStages.includes(stage)) return { opens: 'myProgress' };
  if (id <= journey.currentStep) {
    const variant = variantOf(stage, journey);
    return {
      opens: 'details',
      progressStage: variant ? `${stage}_${variant}` : undefined,
      isPastStage: id < journey.currentStep,
    };
  }
  const hasVariants =
    stage === 'Yourjourney_photo_submission' || stage === 'Yourjourney_review_outcome';
  return {
    opens: 'sheet',
    futureStage: hasVariants ? `${stage}_${journey.futureStageType}` : stage,
  };
};
