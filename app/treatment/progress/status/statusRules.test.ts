import type { Treatment } from '@/core/records/Treatment';

import { statusPageOf } from './statusPages';
import { awaitedTreatmentType, deliveryWindow, nextStartStep, referralCardOf } from './statusRules';

test.each([
  ['2024-03-01', 'SG', '29/03/2024 - 04/04/2024'],
  ['2024-03-01', 'VN', '12/04/2024 - 18/04/2024'],
  [{ from: '2024-05-02', to: '2024-05-20' }, 'VN', '02/05/2024 - 20/05/2024'],
  [{ from: '2024-05-02', to: undefined }, 'SG', '02/05/2024'],
  [undefined, 'SG', ''],
])('a delivery of %j in %s is expected "%s"', (delivery, country, window) =>
  expect(deliveryWindow(delivery, country)).toBe(window),
);

describe('the start goes on where it was left', () => {
  const reviewed = [{ number_of_photos_required: 3, instruction_type: 'LUM_SMART_FLOW' }];
  const at = (status: string | undefined, more?: Treatment) => ({
    app_on_boarding_status: status,
    ...more,
  });
  const stream2 = { photo_upload_specifications: reviewed };

  test.each([
    ['SET', at(undefined), 'PickDateAndTime', { treatmentType: 'SET' }],
    ['SET', at('PENDING', stream2), 'PickDateAndTime', { treatmentType: 'SET' }],
    ['SET', at('START_DATE_SELECTED'), 'SetReminders', undefined],
    ['SET', at('PHOTO_UPLOADED'), 'TMCapturePhoto', { comingFrom: 'onBoarding' }],
    [
      'SET',
      at('START_DATE_SELECTED', stream2),
      'LumSmartCameraGuide',
      { comingFrom: 'lumSmartOnBoarding' },
    ],
    // The running treatment was started long ago: that says nothing of the refinement.
    [
      'REFINEMENT',
      at('PHOTO_UPLOADED', { upcoming_treatment: at('PENDING') }),
      'PickDateAndTime',
      { treatmentType: 'REFINEMENT' },
    ],
    [
      'REFINEMENT',
      at(undefined, { ...stream2, upcoming_treatment: at('START_DATE_SELECTED') }),
      'TMCapturePhoto',
      { treatmentType: 'REFINEMENT' },
    ],
  ] as const)('%s, %j: %s', (kind, treatment, name, params) =>
    expect(nextStartStep(kind, treatment)).toMatchObject({ name, ...(params && { params }) }),
  );
});

describe('the referral card', () => {
  const [start, end] = ['2024-03-01T00:00:00Z', '2024-04-01T00:00:00Z'];
  const banner = { referral_campaign: { start_date_phase_one: start, end_date_phase_two: end } };

  test.each([
    [banner, 'SG', Date.parse(start), 'contest'],
    [banner, 'SG', Date.parse(end), 'contest'],
    [banner, 'SG', Date.parse(end) + 1, 'banner'],
    [banner, 'SG', Date.parse(start) - 1, 'banner'],
    [{ referral_campaign: { start_date_phase_one: start } }, 'SG', Date.parse(end), 'banner'],
    [banner, 'MY', Date.parse(start), 'banner'],
    [banner, 'ID', Date.parse(start), undefined],
    [{}, 'SG', Date.parse(start), undefined],
  ])('%j in %s at %d: %s', (given, country, now, card) =>
    expect(referralCardOf(given, country, now)).toBe(card),
  );
});

test.each([
  ['PENDING', 'REFINEMENT', 'Refinement'],
  ['PENDING', 'ADDITIONAL_OC', 'Add oc'],
  ['START_DATE_SELECTED', 'REFINEMENT', 'After Sales'],
])('an upcoming treatment at %s of the kind %s is reported as "%s"', (status, kind, name) => {
  const upcoming_treatment = {
    app_on_boarding_status: status,
    opportunity_type: 'REFINEMENT',
    refinement_type: kind,
  };
  expect(awaitedTreatmentType({ upcoming_treatment })).toBe(name);
});

test('who has no chat is not invited to it; an unknown type has no page', () => {
  const patient = { isChatRemoved: true, isLumSmartStream2: true };
  expect(statusPageOf('ALIGNERS_BEING_MADE', patient)?.contents).toEqual([
    'aligners_being_made_content_1',
  ]);
  expect(statusPageOf('TREATMENT_ONBOARDING', patient)).toMatchObject({
    subTitle: 'LumSmartS2_Onboarding_have_your_aligners',
    contents: ['your_aligners_may_be_still_on_their_way_no_chat'],
    actions: [{ does: 'start' }, { does: 'chat', hide: true }],
  });
  expect(statusPageOf('REFINEMENTS_NEEDED', patient)?.customContent).toEqual([
    'Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat',
  ]);
  expect(statusPageOf('constructor', patient)).toBeUndefined();
});
