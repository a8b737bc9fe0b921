import { campaignDate } from '@/components/referral/campaignDate';
import { setZone } from '@/platform/testZone';

import { placeText } from './ordinals';
import { phasesOf, progressOf } from './phaseRules';

test('places follow the language', () => {
  expect(
    [1, 2, 3, 4, 11, 12, 13, 21, 112, 122].map((place) => placeText(place, 'en')).join(' '),
  ).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 112th 122nd');
  expect([placeText(3, 'ja'), placeText(3, 'zh-TW'), placeText(3, 'vi')]).toEqual([
    '3位',
    '第3名',
    '3',
  ]);
});

test.each([
  ['2030-07-09T00:00', '3 more months to go'],
  ['2030-07-16T00:00', '2 and a half more months to go'],
  ['2030-07-26T00:00', '2 more months to go'],
  ['2030-09-01T00:00', '4 more weeks to go'],
  ['2030-09-19T10:00', '2 more weeks to go'],
  ['2030-09-20T12:00', '1 more weeks to go'],
  ['2030-09-29T19:00', '2 more days to go'],
  ['2030-09-30T03:18', '21 more hours to go'],
  ['2030-09-30T03:30', '20 more hours to go'],
  ['2030-10-01T00:00', ''],
  ['2029-12-31T23:59', ''],
])('on %s: "%s"', (now, timeLeft) => {
  const phase = { startDate: '2030-01-01T00:00', endDate: '2030-10-01T00:00' };
  expect(progressOf(phase, Date.parse(now)).timeLeft).toBe(timeLeft);
});

test('between the phases the first has ended and the second is announced', () => {
  const campaign = {
    end_date_phase_one: '2030-01-10',
    start_date_phase_two: '2030-01-20',
    end_date_phase_two: '2030-02-01',
  };
  expect(phasesOf(campaign, Date.parse('2030-01-15'))).toMatchObject([
    { descriptionOne: 'Phase 1 has ended!', timelineText: 'ENDED 10th January 2030' },
    {
      descriptionOne: 'Paid for their aligners\nEnds 1st February 2030',
      timelineText: 'STARTS 20th January 2030, ENDS 1st February 2030',
    },
  ]);
});

test('the campaign ends by the calendar of Singapore, also where the day is another one', () => {
  setZone('Australia/Sydney');
  const ends = ['2027-01-22T15:59:59Z', '2027-01-22T23:59:59+08:00', '2027-01-22'];
  expect(ends.map(campaignDate)).toEqual(ends.map(() => '22nd January 2027'));
  setZone();
});

test.each([undefined, '', 'soon'])(
  'with the date %j there is no date, bar or time left',
  (date) => {
    const now = Date.parse('2030-01-15');
    for (const phase of phasesOf(
      { start_date_phase_one: '2030-01-01', end_date_phase_one: date, end_date_phase_two: date },
      now,
    )) {
      expect(phase.timelineText).toBe('');
      expect(progressOf(phase, now)).toEqual({ isAhead: false, timeLeft: '' });
    }
  },
);
