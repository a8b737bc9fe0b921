import type { PhotoUploadSpecification, Treatment } from '@/core/records/Treatment';

import { alignerListOf, isOfLastAligner, nextAlignerLabel, switchPromptOf } from './addImageRules';

const noon = (day: number) => new Date(2024, 2, day, 12);
const lateOn = (day: number) => new Date(2024, 2, day, 23, 30).toISOString();

const treatment = (more: Treatment = {}, photos?: PhotoUploadSpecification): Treatment => ({
  opportunity_type: 'AFTER_SALES',
  current_aligner: 2,
  aligner_in_effect: 2,
  no_of_aligner: 3,
  clubbed_set_aligner_count: 3,
  next_aligner_date: lateOn(10),
  photo_upload_specifications: photos && [photos],
  ...more,
});

const lumstage = { aligner_in_effect: 5 };
const stream1 = { number_of_photos_required: 3, instruction_type: 'NORMAL' };
const stream2 = { ...stream1, instruction_type: 'LUM_SMART_FLOW', next_upload_date: lateOn(8) };
const reviewed = (last_instruction: string) => ({
  ...stream2,
  last_submission_status: 'COMPLETED',
  last_instruction,
});
const [PLAIN, LUMSMART] = ['upload-picture-normal-switch', 'upload-picture-lumsmart-switch'];

test.each([
  ['before the switch day', treatment(), 9, undefined],
  ['on it, whatever the hour', treatment(), 10, PLAIN],
  ['without a switch day', treatment({ next_aligner_date: null }), 10, undefined],
  ['stream 1', treatment({}, stream1), 10, LUMSMART],
  ['stream 1 in the LumStages', treatment(lumstage, stream1), 10, PLAIN],
  ['stream 2 before photos are due', treatment({}, stream2), 7, undefined],
  ['stream 2 on that day, whatever the hour', treatment({}, stream2), 8, LUMSMART],
  ['stream 2 in the LumStages', treatment(lumstage, stream2), 12, undefined],
  [
    'stream 2 under review',
    treatment({}, { ...stream2, last_submission_status: 'PENDING' }),
    12,
    undefined,
  ],
  ['stream 2, told to move on', treatment({}, reviewed('MOVE_TO_NEXT_ALIGNER')), 12, undefined],
  ['stream 2, told to stay', treatment({}, reviewed('CONTINUE_IN_CURRENT_ALIGNER')), 12, LUMSMART],
])('the prompt: %s', (_, given, day, prompt) => {
  expect(switchPromptOf(given, noon(day))).toBe(prompt);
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
  ['of an unknown kind', { opportunity_type: null }, '', 'Aligner #3'],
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
