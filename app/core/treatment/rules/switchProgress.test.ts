import type { Treatment } from '@/core/records/Treatment';

import { swipeRoadOf } from './swipeRoad';
import { earliestSwitchDay } from './switchProgress';
import type { PhotoState } from './switchProgress';
import {
  evaluate,
  last,
  lumstage,
  lumstagesReleased,
  march,
  review,
  stream1,
  stream2,
  treatmentWith,
  upcoming,
  verdict,
} from './treatmentFixtures';
import type { When } from './treatmentFixtures';

const skipped = { switch_photo_upload_skipped: true };
const moveOn = verdict('MOVE_TO_NEXT_ALIGNER');
const wearOn = verdict('CONTINUE_IN_CURRENT_ALIGNER');
const continued = review('CONTINUED_AS_REFINEMENT');
const moreAligners = review('CONTINUED_AS_REFINEMENT_AOC');

type Case = [
  name: string,
  when: When,
  parts: Treatment[],
  photos: PhotoState,
  expected: [progressType: string, overdueDays: number, swipeLeadsTo: string],
];

// prettier-ignore
test.each<Case>([
  ['plain, a minute before the switch day', '14 23:59', [], '', ['default', 0, 'no card']],
  ['plain, switch day', '15 00:00', [], '', ['success', 0, 'switchThenPhoto']],
  ['plain, day after', 16, [], '', ['danger', 1, 'askForDay']],
  ['plain, three days after', 18, [], '', ['danger', 3, 'askForDay']],
  ['not in progress', 18, [{ treatment_status: 'COMPLETED' }], '', ['default', 0, 'no card']],
  ['no next date', 18, [{ next_aligner_date: undefined }], '', ['default', 0, 'no card']],
  ['photo put off, two days left', 13, [skipped], '', ['warning', 0, 'camera']],
  ['photo put off, one day left', 14, [skipped], '', ['default', 0, 'no card']],
  ['photo put off on the last aligner', 12, [last, skipped], '', ['warning', 0, 'camera']],
  ['review under way', 15, [review('REVIEW_SUBMITTED')], '', ['success', 0, 'no card']],
  ['plan to approve', 16, [upcoming('REFINEMENT', 'WAITING_TPV_APPROVAL')], '', ['danger', 1, 'no card']],
  ['refinement being made', 15, [review('REFINEMENT_REQUIRED'), upcoming('REFINEMENT', 'INITIATED')], '', ['success', 0, 'no card']],
  ['continued as a refinement', 15, [continued, upcoming('REFINEMENT', 'PENDING', 14)], '', ['danger', 1, 'no card']],

  ['last aligner, day before', 14, [last], '', ['default', 0, 'no card']],
  ['last aligner, switch day', 15, [last], '', ['danger', 1, 'no card']],
  ['LumStages to start', 15, [last, review('LUMSTAGE_REQUIRED'), lumstagesReleased], '', ['danger', 1, 'no card']],
  ['more aligners from tomorrow', 15, [last, review('REFINEMENT_AOC_REQUIRED'), upcoming('ADDITIONAL_OC', 'PENDING', 16)], '', ['danger', 1, 'no card']],
  ['more aligners from today', 16, [last, review('REFINEMENT_AOC_REQUIRED'), upcoming('ADDITIONAL_OC', 'PENDING', 16)], '', ['danger', 2, 'startAdditionalAligners']],
  ['more aligners in mid-LumStage', 15, [lumstage(1), moreAligners, upcoming('ADDITIONAL_OC', 'PENDING', 15)], '', ['danger', 1, 'startAdditionalAligners']],

  ['LumStage, not allowed', 15, [lumstage(1)], '', ['danger', 1, 'no card']],
  ['LumStage, allowed', 15, [lumstage(1, true)], '', ['success', 0, 'switchThenPhoto']],
  ['LumStage, allowed early', 14, [lumstage(1, true)], '', ['default', 0, 'no card']],
  ['last LumStage, allowed', 15, [lumstage(2, true)], '', ['danger', 1, 'no card']],

  ['stream 1, day before', 14, [stream1], '', ['default', 0, 'no card']],
  ['stream 1, photo put off', 10, [stream1, skipped], '', ['default', 0, 'no card']],
  ['stream 1, switch day', 15, [stream1], '', ['warning', 0, 'stream1Photos']],
  ['stream 1, late', 17, [stream1], '', ['warning', 2, 'stream1Photos']],
  ['stream 1, last aligner', 15, [stream1, last], '', ['danger', 1, 'no card']],

  ['stream 2, photos not counted', 15, [moveOn], '', ['default', 0, 'no card']],
  ['stream 2, before the photo day', 12, [stream2()], 'no', ['default', 0, 'no card']],
  ['stream 2, photo day', 13, [stream2()], 'no', ['warning', -1, 'stream2Photos']],
  ['stream 2, no photo day set', 14, [stream2({ next_upload_date: undefined })], 'no', ['default', 0, 'no card']],
  ['stream 2, no photos on the switch day', 15, [stream2()], 'no', ['danger', 0, 'stream2LatePhotos']],
  ['stream 2, allowed but the photos are gone', 16, [moveOn], 'no', ['danger', 1, 'stream2LatePhotos']],
  ['stream 2, review open', 16, [verdict('MOVE_TO_NEXT_ALIGNER', { last_submission_status: 'PENDING' })], 'yes', ['default', 0, 'no card']],
  ['stream 2, allowed early', 14, [moveOn], 'yes', ['default', 0, 'no card']],
  ['stream 2, allowed', 15, [moveOn], 'yes', ['success', 0, 'stream2Switch']],
  ['stream 2, allowed and late', 17, [moveOn], 'yes', ['danger', 2, 'askForDay']],
  ['stream 2, wear on, before the new photo day', 12, [wearOn], 'yes', ['default', 0, 'no card']],
  ['stream 2, wear on, new photo day', 13, [wearOn], 'yes', ['warning', 0, 'stream2Photos']],
  ['stream 2, wear on, switch day', 15, [wearOn], 'yes', ['danger', 0, 'stream2LatePhotos']],
  ['stream 2, see the dentist', 16, [verdict('BOOK_APPOINTMENT')], 'yes', ['default', 0, 'no card']],
  ['stream 2, last aligner', 15, [moveOn, last], 'yes', ['danger', 1, 'no card']],
])('%s', (_name, when, parts, photos, expected) => {
  const shown = evaluate(when, parts, photos);
  const road = shown.isSwitchCardVisible ? swipeRoadOf(shown, photos) : 'no card';
  expect([shown.progressType, shown.overdueDays, road]).toEqual(expected);
});

test('the day of the last switch is day 1, whatever its hour', () => {
  expect(evaluate('1 23:00', [])).toMatchObject({ daysWore: 1, totalDaysToWear: 14 });
  expect(evaluate('2 00:00', [])).toMatchObject({ daysWore: 2, totalDaysToWear: 14 });
});

test.each<[string, Treatment[], number]>([
  ['the switch day', [], 15],
  [
    'the first day of additional aligners',
    [moreAligners, upcoming('ADDITIONAL_OC', 'PENDING', 17)],
    17,
  ],
  [
    'the switch day, while they are to come',
    [moreAligners, upcoming('ADDITIONAL_OC', 'PENDING', 21)],
    15,
  ],
])('a switch is dated back at most to %s', (_name, parts, day) => {
  const earliest = earliestSwitchDay(treatmentWith(...parts), march(20));
  expect(new Date(earliest ?? '').getDate()).toBe(day);
});
