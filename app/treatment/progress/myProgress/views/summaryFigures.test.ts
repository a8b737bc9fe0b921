import dayjs from '@/localization/dayjs';

import {
  alignersOfJourney,
  alignersOfTreatment,
  daysOfJourney,
  daysOfTreatment,
} from './summaryFigures';

const now = dayjs('2024-03-20T00:30');

test.each([
  ['begun today', '2024-03-20T23:00', '2024-03-29T08:00', { elapsed: 1, total: 10 }],
  ['begun late last night', '2024-03-19T23:50', '2024-03-28T00:10', { elapsed: 2, total: 10 }],
  ['past its planned end', '2024-03-01T12:00', '2024-03-10T12:00', { elapsed: 20, total: 20 }],
  ['beginning in a week', '2024-03-27T12:00', '2024-04-05T12:00', { elapsed: 0, total: 10 }],
  ['without an end', '2024-03-11T12:00', undefined, { elapsed: 10, total: 10 }],
  ['without a start', undefined, '2024-04-05T12:00', undefined],
])('the days of a treatment %s', (_, start_date, end_date, days) =>
  expect(daysOfTreatment({ start_date, end_date }, now)).toEqual(days),
);

test('a treatment that is over stops counting', () => {
  const dates = {
    start_date: '2024-01-01',
    end_date: '2024-01-30',
    offboarding_date: '2024-02-01',
  };
  expect(daysOfTreatment({ ...dates, treatment_status: 'COMPLETED' }, now)).toEqual({
    elapsed: 32,
    total: 32,
  });
});

test('a completed journey counts from the first treatment to the last', () => {
  const journey = [
    {
      onboarding_date: '2024-03-01T20:00',
      offboarding_date: '2024-03-10T08:00',
      clubbed_set_aligner_count: 20,
      clubbed_lum_aligner_count: 3,
    },
    {
      onboarding_date: '2024-03-15T08:00',
      offboarding_date: '2024-03-30T08:00',
      clubbed_set_aligner_count: 6,
    },
  ];
  expect(daysOfJourney(journey, now)).toEqual({ elapsed: 30, total: 30 });
  expect(alignersOfJourney(journey)).toEqual({ set: 26, lumStage: 3 });
});

test.each([
  ['A', 8, { set: 8, lumStage: 0 }],
  ['A', 20, { set: 20, lumStage: 0 }],
  ['A', 23, { set: 20, lumStage: 3 }],
  [undefined, 23, { set: 0, lumStage: 0 }],
])('treatment %s of 20 aligners, at number %d, has worn %j', (id, aligner_in_effect, worn) =>
  expect(alignersOfTreatment({ id, aligner_in_effect, clubbed_set_aligner_count: 20 })).toEqual(
    worn,
  ),
);
