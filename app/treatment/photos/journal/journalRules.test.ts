import {
  alignersByType,
  findMatchingPhoto,
  generateShortTreatmentTag,
  generateTreatmentLabel,
  inJournalOrder,
  wheelPositionsOf,
} from './journalRules';

const all = [{ id: 30 }, { id: 20 }, { id: 10 }];
const photo = (id: string, treatment_id: string, aligner: number, day = 3) => ({
  id,
  treatment_id,
  aligner,
  date_of_upload: new Date(2024, 4, day, 12).toISOString(),
});

const stray = photo('stray', '99', 1);
const second = photo('second 3', '10', 3);
const ordered = [
  photo('main 2', '30', 2),
  photo('main 2, later', '30', 2, 4),
  photo('main 10', '30', 10, 1),
  photo('first 3', '20', 3),
  photo('second 1', '10', 1),
  second,
  stray,
];

test('photos run by treatment, aligner and date; those of other treatments come last', () => {
  expect(inJournalOrder([...ordered].reverse(), [30, 20, 10])).toEqual(ordered);
});

test.each([
  [photo('', '30', 4), 'Aligner #4 | 3 May 2024', 'A#4'],
  [second, '2nd Refinement #3 | 3 May 2024', 'R#3'],
  [stray, 'Treatment Photo | 3 May 2024', ''],
])('%j is labelled "%s"', (given, label, tag) => {
  expect(generateTreatmentLabel(given, all)).toBe(label);
  expect(generateShortTreatmentTag(given, all)).toBe(tag);
});

test('the sheet lists each aligner once, for all refinements together, and finds its first photo', () => {
  const choices = alignersByType(ordered, all);
  expect(choices).toEqual([
    { type: 'Aligner', aligners: ['2', '10'] },
    { type: 'Refinement', aligners: ['1', '3'] },
  ]);
  expect(wheelPositionsOf(second, choices, all)).toEqual({ type: 1, aligner: 1 });
  expect(wheelPositionsOf(stray, choices.slice(0, 1), all)).toEqual({ type: 0, aligner: 0 });
  expect(findMatchingPhoto(ordered, all, 'Refinement', '3')?.id).toBe('first 3');
  expect(findMatchingPhoto(ordered, all, 'Aligner', '2')?.id).toBe('main 2');
});
