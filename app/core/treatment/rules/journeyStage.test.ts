import type { Treatment } from '@/core/records/Treatment';

import { getPresentJourneyStage } from './journeyStage';
import { evaluate, last, lumstage, lumstagesReleased, review, upcoming } from './treatmentFixtures';
import type { When } from './treatmentFixtures';

const refinement = { opportunity_type: 'REFINEMENT', refinement_type: 'REFINEMENT' };
const lumstagesNext = [last, review('LUMSTAGE_REQUIRED'), lumstagesReleased];

const stageOf = (when: When, parts: Treatment[], refinementList = 0, skyTrail = false) =>
  getPresentJourneyStage({ ...evaluate(when, parts), refinementList, skyTrail });

type Case = [
  name: string,
  when: When,
  parts: Treatment[],
  step: number,
  review?: number,
  outcome?: number,
];

const check =
  (context: string, refinementList: number, pastRefinements: number) =>
  (...[, when, parts, currentStep, review, outcome]: Case) =>
    expect(stageOf(when, parts, refinementList)).toEqual({
      context,
      currentStep,
      pastRefinements,
      futureStageType: context === 'TMRefinement' ? 2 : 1,
      currentStepType: { Yourjourney_doctors_review: review, Yourjourney_review_outcome: outcome },
    });

// prettier-ignore
test.each<Case>([
  ['mid-aligner', 10, [], 3],
  ['last aligner', '14 19:00', [last], 4],
  ['its last evening', '14 21:00', [last], 5],
  ['review sent', 15, [last, review('REVIEW_SUBMITTED')], 6, 1],
  ['LumStages from tomorrow', '14 21:00', lumstagesNext, 6, 1],
  ['LumStages from today', 15, lumstagesNext, 7, 1, 3],
  ['in the LumStages', 10, [lumstage(1)], 7, 1, 3],
  ['additional aligners ordered', 15, [last, upcoming('ADDITIONAL_OC', 'ALIGNERS_ORDERED')], 7, 1, 3],
  ['refinement needed', 15, [last, upcoming('REFINEMENT', 'INITIATED')], 7, 1, 2],
  ['done', 15, [last, review('COMPLETED')], 7, 1, 1],
])('first treatment: %s', (...row) => check('TMAfterSales', 0, 0)(...row));

// prettier-ignore
test.each<Case>([
  ['plan to approve', 10, [upcoming('REFINEMENT', 'WAITING_TPV_APPROVAL')], 3],
  ['ordered', 15, [last, upcoming('REFINEMENT', 'ALIGNERS_ORDERED')], 4],
  ['starts tomorrow', 15, [last, upcoming('REFINEMENT', 'PENDING', 16)], 4],
  ['starts today, switch not overdue', 15, [upcoming('REFINEMENT', 'PENDING', 15)], 4],
  ['starts today', 16, [last, upcoming('REFINEMENT', 'PENDING', 16)], 5],
  ['mid-aligner', 10, [refinement], 6],
  ['last aligner', 10, [refinement, last], 7],
  ['photos due', 15, [refinement, last], 8],
  ['review sent', 15, [refinement, last, review('REVIEW_SUBMITTED')], 9, 2],
  ['done', 15, [refinement, last, review('COMPLETED')], 10, 2, 4],
])('a refinement after a past one: %s', (...row) => check('TMRefinement', 2, 1)(...row));

test('with SkyTrail an upcoming refinement counts before the switch is due', () => {
  const parts = [upcoming('REFINEMENT', 'PENDING', 10)];
  expect(stageOf(10, parts).currentStep).toBe(5);
  expect(stageOf(10, parts, 0, true).currentStep).toBe(4);
});
