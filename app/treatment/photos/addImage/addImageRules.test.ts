import type { Treatment } from '@/core/records/Treatment';
import { photosToldBy } from '@/core/treatment/rules/switchProgress';
import {
  evaluate,
  last,
  lumstage,
  stream1,
  stream2,
  treatmentWith,
  verdict,
} from '@/core/treatment/rules/treatmentFixtures';

import { alignerListOf, isOfLastAligner, nextAlignerLabel, switchPromptOf } from './addImageRules';

const allowedIn = ({ photo_upload_specifications: asked }: Treatment): Treatment => ({
  photo_upload_specifications: [{ ...asked?.[0], lum_stage_aligner_switch_allowed: true }],
});

const treatment = (more: Treatment = {}): Treatment => ({
  opportunity_type: 'AFTER_SALES',
  current_aligner: 2,
  aligner_in_effect: 2,
  no_of_aligner: 3,
  clubbed_set_aligner_count: 3,
  ...more,
});

const [PLAIN, LUMSMART] = ['upload-picture-normal-switch', 'upload-picture-lumsmart-switch'];

test.each<[name: string, day: number, parts: Treatment[], prompt: string | undefined]>([
  ['before the switch day', 14, [], undefined],
  ['on it', 15, [], PLAIN],
  ['a switch overdue', 18, [], PLAIN],
  ['without a switch day', 15, [{ next_aligner_date: undefined }], undefined],
  ['on the last aligner', 15, [last], undefined],
  ['in the LumStages, with leave', 15, [lumstage(1, true)], PLAIN],
  ['in the LumStages, without', 15, [lumstage(1)], undefined],
  ['stream 1', 15, [stream1], LUMSMART],
  ['stream 1 in the LumStages, with leave', 15, [lumstage(1), allowedIn(stream1)], PLAIN],
  ['stream 1 in the LumStages, without', 15, [lumstage(1), stream1], undefined],
  ['stream 2 before photos are due', 12, [stream2()], undefined],
  ['stream 2 on that day', 13, [stream2()], LUMSMART],
  ['stream 2 in the LumStages', 15, [lumstage(1), allowedIn(stream2())], undefined],
  ['stream 2 under review', 15, [stream2({ last_submission_status: 'PENDING' })], undefined],
  ['stream 2, told to move on', 15, [verdict('MOVE_TO_NEXT_ALIGNER')], undefined],
  ['stream 2, told to stay', 15, [verdict('CONTINUE_IN_CURRENT_ALIGNER')], LUMSMART],
])('the prompt: %s', (_, day, parts, prompt) => {
  expect(switchPromptOf(evaluate(day, parts, photosToldBy(treatmentWith(...parts))))).toBe(prompt);
});

const additional = {
  opportunity_type: 'REFINEMENT',
  refinement_type: 'ADDITIONAL_OC',
  aligner_in_effect: 7,
  clubbed_lum_aligner_count: 5,
};

test.each([
  ['within the set', {}, 'Aligner #1, Aligner #2', 'Aligner #3'],
  [
    'on its last aligner',
    { current_aligner: 3, aligner_in_effect: 3 },
    'Aligner #1, Aligner #2, Aligner #3',
    'Aligner #3',
  ],
  [
    'in the LumStages',
    { aligner_in_effect: 4 },
    'Aligner #1, Aligner #2, Aligner #3, Lum stage #1',
    'Lum stage #1',
  ],
  ['with additional aligners', additional, 'Lum stage #3, Lum stage #4', 'Lum stage #4'],
  ['of an unknown kind', { opportunity_type: undefined }, '', 'Aligner #3'],
])('the aligners worn and the next one, %s', (_, more, list, next) => {
  expect(alignerListOf(treatment(more)).join(', ')).toBe(list);
  expect(nextAlignerLabel(treatment(more))).toBe(next);
});

test.each([
  [3, undefined, true],
  [3, 3, true],
  [3, 2, false],
  [2, undefined, false],
  [4, 3, false],
])(
  'wearing %s of 3 with %s picked, a photo is of the last aligner: %s',
  (worn, picked, expected) => {
    expect(isOfLastAligner(treatment({ aligner_in_effect: worn }), picked)).toBe(expected);
  },
);
