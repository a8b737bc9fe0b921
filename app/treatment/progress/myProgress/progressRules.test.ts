import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';

import { surveyToOffer } from './closingSurvey';
import { chipsOf, dateRange, firstChoice, hasTabs, idsUpTo, titleOf } from './progressRules';

const ended = (onboarding_date: string, offboarding_date: string): Treatment => ({
  treatment_status: 'COMPLETED',
  onboarding_date,
  offboarding_date,
});
const main = ended('2024-01-05', '2024-05-01');
const first = ended('2024-06-01', '2024-07-01');
const running = { ...ended('2024-08-01', '2024-12-01'), treatment_status: 'INPROGRESS' };

test.each([
  [[main], false, 'aligners', false, 'photo_journal', 3],
  [[main, first], false, 'my_progress_small', true, 'photo_journal', 3],
  [[main], true, 'aligners', false, 'before_after', 4],
  [[main, first], true, 'my_dorvik_journey', false, 'before_after', 4],
])('%#: the page opens with its title, tabs and chips', (treatments, isCompleted, ...expected) => {
  const journey = { treatments, isCompleted };
  const { tab, screen } = firstChoice(journey);
  expect([titleOf(journey), hasTabs(journey), screen, chipsOf(journey, tab).length]).toEqual(
    expected,
  );
});

test.each([
  [[main, first, running], false, {}, '01 August 2024 - 09 September 2024'],
  [[main, first, running], false, { refinement: 1 }, '01 June 2024 - 01 July 2024'],
  [[main, first, running], false, { tab: 'aligner_treatment' }, '05 January 2024 - 01 May 2024'],
  [[main, first], true, {}, '05 January 2024 - 01 July 2024'],
  [
    [{ onboarding_date: '2024-01-05', offboarding_date: undefined }],
    false,
    {},
    '05 January 2024 - 09 September 2024',
  ],
  [[{ onboarding_date: undefined }], false, {}, ''],
] as const)(
  '%#: the header spans the treatment that shows',
  (treatments, isCompleted, change, range) => {
    const journey = { treatments, isCompleted };
    expect(dateRange(journey, { ...firstChoice(journey), ...change }, dayjs('2024-09-09'))).toBe(
      range,
    );
  },
);

test.each([
  [{ id: 'B', clubbed_ids: ['A', 'B', 'C'] }, ['A', 'B']],
  [{ id: 7, clubbed_ids: ['5', '7', '9'] }, ['5', '7']],
  [{ id: 'D', clubbed_ids: ['A', 'B'] }, []],
  [{ id: 'A' }, []],
])('%j stands for %j', (treatment, ids) => expect(idsUpTo(treatment)).toEqual(ids));

describe('the survey', () => {
  const survey = (id: string, type: string, age?: number) => ({
    id,
    type,
    tags: ['SURVEY'],
    created_date: age === undefined ? undefined : dayjs().subtract(age, 'day').toISOString(),
  });
  const nps = (age?: number) => survey('nps', 'NPS_SURVEY', age);
  const care = survey('care', 'CC_CSAT_SURVEY');

  test.each([
    ['20 days old', [nps(20)], {}, 'nps'],
    ['21 days old', [nps(21), care], {}, undefined],
    ['the first that is one', [{ id: 'task', type: 'TASK' }, care, nps()], {}, 'care'],
    ['of the notified type', [care, nps()], { notificationType: 'NPS_SURVEY' }, 'nps'],
    ['notified, but gone', [care], { notificationType: 'NPS_SURVEY' }, undefined],
    ['after another notification', [care], { notificationType: 'SWITCH' }, 'care'],
    [
      'named, whatever its age',
      [nps(99)],
      { notificationType: 'NPS_SURVEY', notificationSurveyId: 'nps' },
      'nps',
    ],
    ['not loaded', null, {}, undefined],
  ])('%s', (_, activities, notification, id) =>
    expect(surveyToOffer(activities, notification)?.id).toBe(id),
  );
});
