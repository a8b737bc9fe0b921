import type { Treatment } from '@/core/records/Treatment';

import type { Questions } from './decisions';
import { routeLink } from './deepLinks';
import type { Link } from './deepLinks';
import { days, facts, noAnswers, now, outcomeOf, paramsIn } from './decisionTestHelpers';
import { shopProducts } from './shopProducts';

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const follow = async (
  screen: string,
  changes: Partial<Link> = {},
  answers: Partial<Questions> = {},
) =>
  routeLink(
    {
      ...facts,
      screen,
      isProfileFresh: true,
      hasAcceptedPrivacy: true,
      hasRefillOnboarding: false,
      hasItemsToBuy: false,
      categoryIds: new Map([
        ['aligner-care', 'c1'],
        ['grin-routine', 'c2'],
      ]),
      ...changes,
    },
    { ...noAnswers, ...answers },
  );

const inProfile = (name: string) => `NewHome > Profile > MyProfile, ${name}`;
const signIn = 'NewHome > Profile > AuthenticationScreen';
const signedOut: Partial<Link> = { isSignedIn: false, user: {}, treatment: null };
const as = (...roles: string[]): Partial<Link> => ({
  user: { ...facts.user, roles },
  treatment: {},
});
const withTreatment = (treatment: Treatment | null): Partial<Link> => ({ treatment });
const finished = withTreatment({ treatment_status: 'COMPLETED' });
const withMore = withTreatment({ treatment_status: 'COMPLETED', upcoming_treatment: {} });
const pending = withTreatment({ treatment_status: 'PENDING' });
const ordered = withTreatment({ treatment_status: 'ALIGNERS_ORDERED' });
const website = { skyTrailEnabled: true };
const chat = withTreatment({ treatment_status: 'INPROGRESS', employee: { id: 'e' } });

const cases: [screen: string, who: string, changes: Partial<Link>, outcome: string][] = [
  ['retainer-journey', 'a visitor', signedOut, 'NewHome'],
  ['retainer-journey', 'a patient', {}, inProfile('RetainerJourney')],
  ['retainer-journey', 'a customer', as('CUSTOMER'), 'initialRendering'],
  ['refill-purchase', 'somebody new to it', signedOut, 'RefillPurchase'],
  ['refill-purchase', 'a patient', { hasRefillOnboarding: true }, 'NewHome'],
  ['refill-purchase', 'a visitor', { ...signedOut, hasRefillOnboarding: true }, signIn],
  ['activate-warranty', 'a visitor', signedOut, 'NewHome, WarrantyRedirection'],
  ['intercom', 'a patient', chat, 'messenger'],
  ['intercom', 'a patient without chat', { ...chat, isChatRemoved: true }, 'initialRendering'],
  ['intercom', 'a patient without a carer', {}, 'initialRendering'],
  ['treatment-monitoring', 'a patient', {}, inProfile('TMHome')],
  ['treatment-monitoring', 'a patient of the website', website, 'NewHome'],
  [
    'treatment-monitoring',
    'a patient and customer',
    as('PATIENT', 'CUSTOMER'),
    'NewHome, AlignerAcquisition',
  ],
  ['treatment-monitoring', 'a doctor', as('DOCTOR'), 'NewHome, Patients'],
  ['treatment-monitoring', 'nobody in particular', as(), inProfile('NoTreatment')],
  ['treatment-monitoring', 'a patient, not loaded', withTreatment(null), inProfile('NoTreatment')],
  ['treatment-monitoring', 'a patient who is done', finished, inProfile('TMMyProgress')],
  ['treatment-monitoring', 'a patient with more to come', withMore, inProfile('TMHome')],
  ['treatment-monitoring', 'a patient who waits', ordered, 'NewHome, StatusScreen'],
  ['treatment-monitoring', 'a patient who begins', pending, 'NewHome, StatusScreen'],
  ['my-progress', 'a patient', {}, inProfile('TMMyProgress')],
  ['my-progress', 'a patient who waits', ordered, 'NewHome'],
  ['my-progress', 'a patient of the website', website, 'NewHome'],
  ['my-progress', 'a customer', as('CUSTOMER'), 'initialRendering'],
  ['your-journey', 'a patient', {}, inProfile('TMHome')],
  ['your-journey', 'a patient who is done', finished, 'NewHome'],
  ['shop', 'a visitor', signedOut, 'NewHome > Shop'],
  ['obt', 'a visitor', signedOut, 'NewHome, AlignerAcquisition'],
  ['blog', 'a visitor', signedOut, 'blog'],
  ['employee-rating', 'a patient', {}, 'NewHome, TMRating'],
  ['employee-rating', 'a customer', as('CUSTOMER'), signIn],
  ['referral', 'a patient', {}, inProfile('ReferAFriend')],
  ['cart', 'a visitor', signedOut, 'NewHome, Cart'],
  ['checkout', 'somebody with an empty cart', {}, 'NewHome, Cart'],
  ['checkout', 'somebody with a full cart', { hasItemsToBuy: true }, 'NewHome, Checkout'],
  ['photo_module', 'a patient', {}, 'NewHome > Camera'],
  ['nps-survey', 'a patient who begins', pending, 'initialRendering'],
  ['dentist-csat-survey', 'a patient of the website', website, 'initialRendering'],
  ['aligner-care', 'a visitor', signedOut, 'NewHome, ProductListing'],
  ['grin-routine', 'a visitor', signedOut, 'NewHome, ProductListing'],
  [shopProducts[0] ?? '', 'a visitor', signedOut, 'initialRendering'],
  ['toString', 'a visitor', signedOut, 'initialRendering'],
];

test.each(cases)('"%s" for %s', async (screen, _, changes, outcome) => {
  expect(outcomeOf(await follow(screen, changes))).toBe(outcome);
});

test.each([
  ['treatment-monitoring', 'Treatment Monitoring'],
  ['nps-survey', 'Treatment Monitoring'],
  ['dentist-csat-survey', 'Treatment Monitoring'],
  ['my-progress', 'My Progress'],
  ['your-journey', 'Your Journey'],
  ['intercom', 'intercom'],
  ['employee-rating', 'employee-rating'],
  ['referral', 'ReferAFriend'],
  // Bound to an account: the same, and where anybody may look a sign-in too.
  ['referral-userId=u_42', 'ReferAFriend'],
  ['shop-userId=u_42', 'Treatment Monitoring'],
])('a visitor who follows "%s" signs in for "%s"', async (screen, source) => {
  const decision = await follow(screen, signedOut);
  expect(outcomeOf(decision)).toBe(signIn);
  expect(paramsIn(decision)).toMatchObject({ source });
});

test('the consent comes first, and hands the whole link on', async () => {
  const decision = await follow('nps-survey-userId=x', { hasAcceptedPrivacy: false, surveyId: 5 });
  expect(outcomeOf(decision)).toBe('PrivacyPolicy');
  expect(paramsIn(decision)).toEqual({ screen: 'nps-survey-userId=x', surveyId: 5 });
  const refill = await follow('refill-purchase', { hasAcceptedPrivacy: false });
  expect(outcomeOf(refill)).toBe('RefillPurchase');
});

test('a link that may name a product is not given up where there is no catalogue to tell', async () => {
  const decision = await follow('aligner-care', { categoryIds: undefined });
  expect(paramsIn(decision)).toEqual({ pageCode: 'aligner-care' });
});

test.each([
  ['treatment-monitoring-userId=u_42', {}, inProfile('TMHome')],
  ['aligner-care-userId=u_42', {}, 'NewHome, ProductListing'],
  ['offers-userId=u_42', {}, 'initialRendering'],
  ['treatment-monitoring-userId=u_43', {}, 'otherAccount'],
  // The saved profile may be somebody else's: it is no reason to end a session.
  ['treatment-monitoring-userId=u_43', { isProfileFresh: false }, 'initialRendering'],
])('of the person u_42 "%s" asks %j', async (screen, changes, outcome) => {
  expect(outcomeOf(await follow(screen, changes))).toBe(outcome);
});

describe('a survey', () => {
  const answers = (fields = {}) => {
    const activity = jest.fn(async () => ({ created_date: days(-2), ...fields }));
    const pendingActivities = async () => [
      { type: 'CC_CSAT_SURVEY', id: 1 },
      { type: 'NPS_SURVEY', id: 2 },
    ];
    return { activity, pendingActivities };
  };

  test.each([
    [{}, inProfile('TMHome')],
    [finished, inProfile('TMMyProgress')],
    [{ ...finished, ...website }, inProfile('Notifications')],
  ])('for %j', async (changes, outcome) => {
    expect(outcomeOf(await follow('nps-survey', changes, answers()))).toBe(outcome);
  });

  test('is the pending one, else that of the link', async () => {
    const asked = answers();
    await follow('nps-survey', { surveyId: 9 }, asked);
    await follow('overall-csat-survey', { surveyId: 9 }, asked);
    expect(asked.activity.mock.calls).toEqual([
      [2, 'NPS_SURVEY'],
      [9, 'OVERALL_CSAT_SURVEY'],
    ]);
    const done = answers({ complete: true });
    expect(outcomeOf(await follow('nps-survey', {}, done))).toBe('initialRendering');
  });

  test('about a visit opens over the appointments', async () => {
    const decision = await follow('clinic-staff-csat-survey', { surveyId: 9 });
    expect(outcomeOf(decision)).toBe('NewHome > Profile > MyProfile, TMHome, TMAppointments');
    expect(paramsIn(decision)).toEqual({
      surveyId: 9,
      surveyType: 'CLINIC_STAFF_CSAT_SURVEY',
      currentAppointmentTab: '2',
      submitSuccess: false,
    });
  });
});
