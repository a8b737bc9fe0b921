import { FutureStageDescriptions } from './FutureStageDescriptions';
import { JourneyStageContent } from './JourneyStageContent';
import {
  getFormattedStepData,
  getNewRefinementJourneySteps,
  JourneyContexts,
  JourneyDataRefinement,
  ProgressData,
} from './journeySteps';
import { stepTarget } from './stepTarget';

const ordinals = { 1: 'first', 2: 'second', 3: '' };

test('past refinements stand after the first stage, and the cards are numbered anew', () => {
  const before = JSON.stringify(JourneyDataRefinement);
  const steps = getNewRefinementJourneySteps(JourneyDataRefinement, 4, ordinals);

  expect(steps.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13]);
  expect(steps.slice(0, 7).map(({ stage, stageName }) => stageName ?? stage)).toEqual([
    'Yourjourney_main_treatment',
    'Refinement 1',
    'Refinement 2',
    'Refinement 3',
    'Refinement 4',
    'Refinement 5 treatment planning',
    'Yourjourney_refinement_production',
  ]);
  expect(steps.slice(1, 5).map(({ infoString }) => infoString?.split(' ')[3])).toEqual([
    'first',
    'second',
    '3th',
    '4th',
  ]);
  expect(JSON.stringify(JourneyDataRefinement)).toBe(before);
});

test('the first refinement is planned without a number', () =>
  expect(getNewRefinementJourneySteps(JourneyDataRefinement, 0, ordinals)[1]).toMatchObject({
    id: 2,
    stageName: 'Refinement treatment planning',
  }));

test('before the treatment the lines come from the opener, as far as they go', () =>
  expect(
    getFormattedStepData(ProgressData, ['ok', 'no such text'])
      .map(({ info }) => info)
      .slice(0, 3),
  ).toEqual(['ok', undefined, undefined]));

test.each([
  ['TMAfterSales', 1, { opens: 'myProgress' }],
  ['TMAfterSales', 4, { opens: 'details', isPastStage: true }],
  [
    'TMAfterSales',
    6,
    { opens: 'details', isPastStage: true, progressStage: 'Yourjourney_doctors_review_1' },
  ],
  [
    'TMAfterSales',
    7,
    { opens: 'details', isPastStage: false, progressStage: 'Yourjourney_review_outcome_3' },
  ],
  ['TMRefinement', 7, { opens: 'details', isPastStage: false }],
  ['TMRefinement', 8, { opens: 'sheet', futureStage: 'Yourjourney_doctors_review' }],
  ['TMRefinement', 9, { opens: 'sheet', futureStage: 'Yourjourney_review_outcome_2' }],
] as const)('in %s at the seventh step, card %d leads to %j', (context, id, target) => {
  const currentStepType = { Yourjourney_doctors_review: 2, Yourjourney_review_outcome: 3 };
  const journey = { context, currentStep: 7, currentStepType, futureStageType: 2 };
  const targets = JourneyContexts[context].steps.map((step) => stepTarget(step, journey));
  expect(targets[id - 1]).toEqual(target);
});

test.each([
  ['TMAfterSales', 2, 1],
  ['TMRefinement', 2, 2],
  ['ZUZ', 7, undefined],
] as const)(
  'no card of %s opens nothing, wherever the patient stands',
  (context, earliest, futureStageType) => {
    const { steps } = JourneyContexts[context];
    const deadEnds = steps.slice(earliest - 1).flatMap(({ id: currentStep }) =>
      [1, 2, 3, 4].flatMap((outcome) =>
        steps.filter((step) => {
          const currentStepType = { Yourjourney_review_outcome: outcome };
          const target = stepTarget(step, {
            context,
            currentStep,
            currentStepType,
            futureStageType,
          });
          if (target.opens === 'sheet') return !FutureStageDescriptions[target.futureStage];
          return (
            target.opens === 'details' && !JourneyStageContent[target.progressStage ?? step.stage]
          );
        }),
      ),
    );
    expect(deadEnds).toEqual([]);
  },
);
