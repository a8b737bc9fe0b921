import {
  daysLeftToSwitch,
  getCurrentAligner,
  isUserOnLastAlignerOfCurrentTreatment,
} from './aligners';
import {
  getAlignerCompletionRate,
  getAlignerNumberForTracking,
  getDaysToSwitchForTracking,
} from './tracking';
import { march, treatmentWith } from './treatmentFixtures';

test.each([
  // worn, number, next number, last, label, completion
  [0, 0, 1, false, '0/20', 0],
  [7, 7, 8, false, '7/20', 0.35],
  [20, 20, 1, true, '20/20', 1],
  [21, 1, 2, false, 'lumstage 1', null],
  [22, 2, 3, true, 'lumstage 2', null],
])('aligner %i of a set of 20 with 2 LumStages', (aligner_in_effect, ...expected) => {
  const treatment = treatmentWith({ aligner_in_effect });
  expect([
    getCurrentAligner(treatment),
    getCurrentAligner(treatment, true),
    isUserOnLastAlignerOfCurrentTreatment(treatment),
    getAlignerNumberForTracking(treatment),
    getAlignerCompletionRate(treatment),
  ]).toEqual(expected);
});

test('without a treatment no aligner is worn, and none is the last', () => {
  expect(getCurrentAligner(null)).toBe(0);
  expect(isUserOnLastAlignerOfCurrentTreatment({})).toBe(false);
});

test.each([
  // Where clocks have changed by then, in America on the 9th, the hours count from the new time.
  [10, '23:59', 5, '4.88'],
  [14, '23:59', 1, '0.88'],
  [15, '00:00', 0, '0.88'],
  [16, '00:00', -1, '-0.08'],
])('on the %i. at %s, %i days are left; the analytics say %s', (day, time, days, tracked) => {
  expect(daysLeftToSwitch(treatmentWith(), march(day, time))).toBe(days);
  expect(getDaysToSwitchForTracking(treatmentWith(), march(day, time))).toBe(tracked);
});
