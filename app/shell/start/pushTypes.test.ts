/*
 * Checks the push rules by tapping made-up notifications and comparing where each decision leads.
 * The tap helper merges a case's changes into shared facts and answers, calls routePush, and
 * outcomeOf and paramsIn reduce the decision to a readable path and its parameters. No screen is
 * opened, since the rules return plain decisions. Time is pinned because survey age, switch dates
 * and fittings are measured against the clock. The last groups cover links for signed-out people
 * and the payload shapes from which a notification is read.
 */
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';

import type { Questions } from './decisions';
import { days, facts, noAnswers, now, outcomeOf, paramsIn } from './decisionTestHelpers';
import {
  linkForSignedOut,
  notificationTypeHandlers,
  routePush,
  TMDASHBOARD_NOTIFICATION_TYPES,
} from './pushTypes';
import type { Push } from './pushTypes';
import { readTappedNotification } from './tappedNotification';

// The dates below are computed from the same now, so limits such as 29 against 31 minutes do not
// shift with the time the tests run.
beforeEach(() => jest.useFakeTimers({ now }));
// Restores the real clock, so the pinned one does not leak from one test into the next.
afterEach(() => jest.useRealTimers());

/**
 * An appointment that the clinic has confirmed and that is no fitting. Tests override just the
 * fields their rule looks at, so a change of these defaults alters many cases at once.
 */
const visit = (fields: Partial<Appointment> = {}): Appointment => ({
  appointment_id: 7,
  appointment_status: 'CONFIRMED_BY_CLINIC',
  appointment_type: 'MID_REVIEW',
  ...fields,
});

/**
 * Carries both an appointment and a survey, so one notification serves all push types. Its ids are
 * the fallback when the tap itself names none, as the survey test with 's1' shows.
 */
const notification = readTappedNotification({
  context: { appointment: { appointmentId: 7 }, survey: { surveyId: 's1' } },
});

const tap = async (type: string, changes: Partial<Push> = {}, answers: Partial<Questions> = {}) => {
  // The reader may return undefined. This check narrows the type and makes a broken fixture fail
  // with a clear message instead of a wrong route.
  if (!notification) throw new Error('unreadable');
  // The changes are spread last so that they win over the facts, even when they are null: {
  // treatment: null } means a person without a treatment, not the default one.
  const push = { ...facts, type, notification, hasSkyTrailOnboarding: false, ...changes };
  // Questions that a case does not answer keep the replies of noAnswers, so a test states just the
  // lookups that matter to it.
  return routePush(push, { ...noAnswers, ...answers });
};

/**
 * Builds the text that outcomeOf gives for screens stacked inside the profile: inProfile('TMHome')
 * is 'NewHome > Profile > MyProfile, TMHome'. The names stand in the order in which the screens
 * are stacked.
 */
const inProfile = (...names: string[]) => `NewHome > Profile > MyProfile, ${names.join(', ')}`;
const dashboard = inProfile('TMHome');
const progress = inProfile('TMMyProgress');
const status = 'NewHome, StatusScreen';
const finished: Treatment = { treatment_status: 'COMPLETED' };
const pending: Treatment = { treatment_status: 'PENDING' };
/**
 * The date is a marker, not a real date: 'o' must come out unchanged as deliveryDate in the cases
 * below.
 */
const ordered: Treatment = { treatment_status: 'ALIGNERS_ORDERED', aligner_ordered_date: 'o' };
/**
 * Wraps a treatment as the one that follows. The rules tell it from the current one, so the same
 * fields lead elsewhere when wrapped.
 */
const upcoming = (upcoming_treatment: Treatment): Treatment => ({ upcoming_treatment });
/**
 * Also a marker. With it present, isEstimationAvailable is expected to be true and this range
 * takes the place of the ordered date.
 */
const estimated_delivery_date = { from: 'f', to: 't' };

// Runs over the exported list itself, so a type added there is tested without a change here. The
// title takes the type through %s.
test.each(TMDASHBOARD_NOTIFICATION_TYPES)('"%s" opens the dashboard', async (type) => {
  const decision = await tap(type);
  expect(outcomeOf(decision)).toBe(dashboard);
  expect(paramsIn(decision)).toEqual({ comingFrom: 'NewHome', notificationType: type });
  // The same push opens nothing of its own when the treatment is still pending and starts a day
  // from now; the start then falls back to its usual first screen.
  const treatment = { treatment_status: 'PENDING', start_date: days(1) };
  expect(outcomeOf(await tap(type, { treatment }))).toBe('initialRendering');
  // With the treatment pages on the website, the dashboard in the app is not opened for these
  // types either.
  expect(outcomeOf(await tap(type, { skyTrailEnabled: true }))).toBe('initialRendering');
});

/**
 * The parameters are optional: a row without them checks the path alone, so a change in its
 * parameters would go unnoticed.
 */
type Case = [type: string, treatment: Treatment | null, outcome: string, params?: object];

/**
 * Rows are best read in pairs that differ in one thing. A pending treatment opens the status
 * screen for AFTER_SALES_START if it is the current one and for REFINEMENT_START if it is the
 * upcoming one; swapped, both fall back. INTERCOM_CHAT needs an employee and a treatment that is
 * not merely INITIATED. The 'constructor' row guards the lookup: a type named like a member that
 * plain objects inherit must count as unknown.
 */
const cases: Case[] = [
  ['OBT', null, 'NewHome, AlignerAcquisition', { source: 'notification' }],
  ['CLINIC_CSAT_SURVEY', null, 'NewHome, AlignerAcquisition', { source: 'notification' }],
  ['IPR_APPOINTMENT', null, dashboard, { comingFrom: 'NewHome' }],
  ['IPR_APPOINTMENT', finished, progress, { notificationType: null }],
  ['IPR_APPOINTMENT', { ...finished, is_app_off_boarding_pending: true }, dashboard],
  ['IPR_APPOINTMENT', pending, status, { type: 'TREATMENT_ONBOARDING' }],
  [
    'IPR_APPOINTMENT',
    ordered,
    status,
    { type: 'ALIGNERS_ORDERED', isEstimationAvailable: false, deliveryDate: 'o' },
  ],
  [
    'TREATMENT_STATUS_ALIGNERS_ORDERED',
    upcoming({ ...ordered, opportunity_type: 'AFTER_SALES', estimated_delivery_date }),
    status,
    {
      type: 'MULTIPLE_AFTERSALES_ALIGNERS_ORDERED',
      isEstimationAvailable: true,
      deliveryDate: estimated_delivery_date,
    },
  ],
  [
    'TREATMENT_STATUS_ALIGNERS_ORDERED',
    upcoming(ordered),
    status,
    {
      type: 'REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE',
      isEstimationAvailable: false,
      deliveryDate: 'o',
    },
  ],
  ['TREATMENT_STATUS_ALIGNERS_ORDERED', ordered, status],
  ['TREATMENT_STATUS_ALIGNERS_ORDERED', pending, 'initialRendering'],
  ['REFINEMENT_START', upcoming(pending), status, { type: 'REFINEMENT_TREATMENT_ONBOARDING' }],
  ['REFINEMENT_START', pending, 'initialRendering'],
  ['AFTER_SALES_START', pending, status, { type: 'TREATMENT_ONBOARDING' }],
  ['AFTER_SALES_START', upcoming(pending), 'initialRendering'],
  ['OFFBOARDING_REVIEW_VERDICT', { off_boarding_info: { status: 'LUMSTAGE_REQUIRED' } }, dashboard],
  ['OFFBOARDING_REVIEW_VERDICT', { off_boarding_info: { status: 'COMPLETED' } }, dashboard],
  ['OFFBOARDING_REVIEW_VERDICT', upcoming({ refinement_type: 'ADDITIONAL_OC' }), dashboard],
  [
    'OFFBOARDING_REVIEW_VERDICT',
    upcoming({ refinement_type: 'REFINEMENT', treatment_status: 'INITIATED' }),
    status,
    { type: 'REFINEMENTS_NEEDED' },
  ],
  ['OFFBOARDING_REVIEW_VERDICT', upcoming({ refinement_type: 'REFINEMENT' }), 'initialRendering'],
  [
    'WAITING_TPV_APPROVAL',
    upcoming({
      treatment_status: 'WAITING_TPV_APPROVAL',
      treatment_plan: { treatment_plan: 'video' },
      cc_reviewed_case_limitation: 'limits',
    }),
    inProfile('TMRefinementPlan'),
    {
      treatmentPlan: { treatment_plan: 'video', cc_reviewed_case_limitation: 'limits' },
    },
  ],
  ['TPV_GET_CUSTOMER_APPROVAL', upcoming(pending), 'initialRendering'],
  ['LUM_CLEAR_APPOINTMENT_REMINDER', pending, dashboard],
  ['LUM_CLEAR_APPOINTMENT_REMINDER', null, inProfile('TMAppointments')],
  ['INTERCOM_CHAT', { employee: { id: 'e' } }, 'messenger'],
  ['INTERCOM_CHAT', { treatment_status: 'INITIATED', employee: { id: 'e' } }, 'initialRendering'],
  ['INTERCOM_CHAT', null, 'initialRendering'],
  ['SOMETHING_NEW', finished, 'initialRendering'],
  ['constructor', finished, 'initialRendering'],
  // A page of reviews needs its address.
  ['REVIEW_COLLECTION', null, 'initialRendering'],
];

test.each(cases)('"%s" with %j leads to %s', async (...each) => {
  const [type, treatment, outcome, params] = each;
  const decision = await tap(type, { treatment });
  expect(outcomeOf(decision)).toBe(outcome);
  // Compared with toEqual, so a parameter that a row does not list makes it fail, unless its value
  // is undefined.
  if (params) expect(paramsIn(decision)).toEqual(params);
});

test('the reminder to send photos opens the camera on the last day, until then the dashboard', async () => {
  // Aligner 20 of a set of 20 is in use, so the date of the next aligner is what decides between
  // dashboard and camera.
  const worn = {
    aligner_in_effect: 20,
    clubbed_set_aligner_count: 20,
    last_aligner_date: days(-10),
  };
  // The date is a required argument though it may be undefined, so that a missing date is a case
  // to be stated and not one to slip in.
  const at = (next_aligner_date: string | undefined, more = {}) =>
    tap('OFFBOARDING_PHOTO_REMINDER', { treatment: { ...worn, next_aligner_date, ...more } });
  const early = await at(days(1));
  // This flag makes perform store the popup mark before it lands on the dashboard.
  expect(early).toMatchObject({ asksForReviewPhotos: true });
  expect(outcomeOf(early)).toBe(dashboard);
  expect(outcomeOf(await at(days(0)))).toBe('NewHome, DentistReview');
  // Without a next date there is nothing left to wait for, and the camera opens as on the last
  // day.
  expect(outcomeOf(await at(undefined))).toBe('NewHome, DentistReview');
  // With 21 in effect against a count of 20 the reminder no longer fits the set, so the flag must
  // be absent.
  expect(await at(days(0), { aligner_in_effect: 21 })).not.toHaveProperty('asksForReviewPhotos');
});

describe('a survey', () => {
  // Answers the activity question with a survey made the given number of days ago; the minus turns
  // an age into a past date.
  const survey = (age: number) => ({ activity: async () => ({ created_date: days(-age) }) });

  test.each([
    [facts.treatment, dashboard],
    [finished, progress],
    [pending, 'initialRendering'],
  ])('for %j opens over %s', async (treatment, outcome) => {
    // An age of 20 days is the oldest that still opens; the next test shows that 21 is too old.
    // Together they pin the limit from both sides.
    const decision = await tap('NPS_SURVEY', { treatment, surveyId: 9 }, survey(20));
    expect(outcomeOf(decision)).toBe(outcome);
    // The fallback carries no survey parameters, so there is nothing to compare in that row.
    if (outcome !== 'initialRendering')
      expect(paramsIn(decision)).toMatchObject({
        notificationType: 'NPS_SURVEY',
        notificationSurveyId: 9,
      });
  });

  test('that is too old or gone opens nothing; one without its id in the tap is in the message', async () => {
    expect(outcomeOf(await tap('NPS_SURVEY', {}, survey(21)))).toBe('initialRendering');
    // No answer is given here, so the lookup finds no survey, which must end like one that is too
    // old.
    expect(outcomeOf(await tap('NPS_SURVEY'))).toBe('initialRendering');
    const activity = jest.fn();
    await tap('CC_CSAT_SURVEY', {}, { activity });
    // The tap has no surveyId, so the id comes from the context of the notification. The mock
    // returns undefined; what counts is the question asked, not where it leads.
    expect(activity).toHaveBeenCalledWith('s1', 'CC_CSAT_SURVEY');
  });
});

describe('with the treatment pages on the website', () => {
  // The third value is the onboarding flag. It decides for treatments that have not begun:
  // NPS_SURVEY in PENDING falls back without it and opens the survey page with it, and
  // IPR_APPOINTMENT in ALIGNERS_ORDERED moves from the status screen in the app to the website.
  test.each([
    ['NPS_SURVEY', 'INPROGRESS', false, 'surveyPage'],
    ['CLINIC_CSAT_SURVEY', 'COMPLETED', false, 'surveyPage'],
    ['OFFBOARDING_REVIEW_VERDICT', 'INPROGRESS', false, 'skyTrail'],
    ['NPS_SURVEY', 'PENDING', false, 'initialRendering'],
    ['NPS_SURVEY', 'PENDING', true, 'surveyPage'],
    ['IPR_APPOINTMENT', 'ALIGNERS_ORDERED', true, 'skyTrail'],
    ['IPR_APPOINTMENT', 'ALIGNERS_ORDERED', false, status],
  ])(
    '"%s" in %s (onboarding there: %s) leads to %s',
    async (type, treatment_status, on, outcome) => {
      // Replaces the whole treatment, so the status is the one thing known about it and nothing
      // from the shared facts can sway the result.
      const changes = { treatment: { treatment_status }, hasSkyTrailOnboarding: on };
      expect(outcomeOf(await tap(type, { skyTrailEnabled: true, ...changes }))).toBe(outcome);
    },
  );
});

describe('an appointment', () => {
  const fitting = visit({ appointment_type: 'FITTING' });
  const lumPlus = { ...facts.treatment, is_lum_plus: true };
  const closed = visit({ appointment_type: 'FITTING', appointment_status: 'COMPLETED' });
  const missed = visit({ appointment_type: 'FITTING', appointment_status: 'NO_SHOW' });

  // The third value tells whether booking runs in the app. For a confirmed fitting,
  // APPOINTMENT_ATTENDANCE opens the list of appointments without it and the attendance page with
  // it, while a treatment with is_lum_plus goes to the dashboard. An appointment that cannot be
  // fetched ends in the fallback, since there is nothing to show.
  test.each([
    ['APPOINTMENT_RESCHEDULE', visit(), false, facts.treatment, inProfile('TMAppointments')],
    ['APPOINTMENT_ATTENDANCE', fitting, false, facts.treatment, inProfile('TMAppointments')],
    ['APPOINTMENT_ATTENDANCE', fitting, true, facts.treatment, inProfile('AppointmentAttendance')],
    ['APPOINTMENT_ATTENDANCE', fitting, false, lumPlus, dashboard],
    [
      'CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE',
      visit(),
      true,
      lumPlus,
      inProfile('TMAppointments'),
    ],
    [
      'APPOINTMENT_CONFIRMED_BY_CLINIC',
      visit(),
      false,
      facts.treatment,
      inProfile('TMAppointmentDetails'),
    ],
    ['LUM_CLEAR_APPOINTMENT_CPC', fitting, false, lumPlus, inProfile('Notifications')],
    ['LUM_CLEAR_APPOINTMENT_CPC', visit(), false, lumPlus, inProfile('TMAppointmentDetails')],
    ['APPOINTMENT_RESCHEDULE', undefined, false, facts.treatment, 'initialRendering'],
    // One that came before the visit was booked.
    ['SELECT_APPOINTMENT_SLOT', visit(), true, facts.treatment, inProfile('TMAppointments')],
  ])(
    '"%s" for %j (booking in the app: %s)',
    async (type, appointment, revamp, treatment, outcome) => {
      // The appointment comes from the lookup and not from the facts, as it would after a tap;
      // undefined in a row plays a failed request.
      const answers = {
        appointment: async () => appointment,
        handleAppointments: async () => revamp,
      };
      expect(outcomeOf(await tap(type, { treatment }, answers))).toBe(outcome);
    },
  );

  // Once a fitting is closed there is no attendance to ask for. COMPLETED leads on to the
  // treatment onboarding, NO_SHOW back to the ordered aligners, and a finished treatment with an
  // upcoming one to the dashboard, which has no type to check.
  test.each([
    [closed, pending, status, 'TREATMENT_ONBOARDING'],
    [missed, pending, status, 'ALIGNERS_ORDERED'],
    [closed, { ...finished, ...upcoming(pending) }, dashboard, undefined],
  ])(
    'a fitting that was closed as %j leads where the treatment goes on: %j',
    async (appointment, treatment, outcome, type) => {
      const answers = {
        appointment: async () => appointment,
        handleAppointments: async () => true,
      };
      const decision = await tap('APPOINTMENT_ATTENDANCE', { treatment }, answers);
      expect(outcomeOf(decision)).toBe(outcome);
      if (type) expect(paramsIn(decision)).toMatchObject({ type });
    },
  );

  test('to be chosen anew brings all that the booking needs', async () => {
    // The status makes the difference: with PREFERRED_SLOTS_REQUESTED the push opens the
    // rescheduling, while the confirmed visit in the table above leads to the list.
    const appointment = visit({
      appointment_status: 'PREFERRED_SLOTS_REQUESTED',
      expected_appointment_date: 'soon',
      appointment_type_label: 'IPR',
    });
    const decision = await tap(
      'SELECT_APPOINTMENT_SLOT',
      {},
      { appointment: async () => appointment },
    );
    expect(outcomeOf(decision)).toBe(inProfile('TMRescheduleAppointment'));
    // The whole set is compared, because the booking screen gets its data from these parameters.
    // The id 7, the label 'IPR' and the date 'soon' are all taken from the appointment.
    expect(paramsIn(decision)).toEqual({
      notificationType: 'SELECT_APPOINTMENT_SLOT',
      comingFrom: 'Notifications',
      appointmentData: appointment,
      currentAppointmentTab: '1',
      appointmentId: 7,
      submitNavigation: 'AppointmentBooking',
      type: 'TMA',
      appointmentType: 'IPR',
      expectedDate: 'soon',
    });
    // The push type is translated for the analytics: SELECT_APPOINTMENT_SLOT is reported as
    // 'Schedule Appointment'.
    expect(decision.event).toEqual({
      id: 'appointments_notifications_clicked',
      properties: {
        appt_id: 7,
        notification_type: 'Schedule Appointment',
        booking_type: 'IPR',
        treatment_type: '',
      },
    });
  });
});

describe('aligners that have arrived', () => {
  // Counts back from the pinned clock in milliseconds: 31 minutes are 31 * 60,000 = 1,860,000 ms
  // before now, written as an ISO string.
  const minutesAgo = (minutes: number) => new Date(now.getTime() - minutes * 60_000).toISOString();
  // Confirmed by the clinic unless a case says otherwise, as visit sets that status.
  const fitting = (minutes: number, fields: Partial<Appointment> = {}) =>
    visit({
      appointment_type: 'FITTING',
      actual_appointment_date: minutesAgo(minutes),
      ...fields,
    });

  // The attendance page is due at 31 minutes after a fitting but not yet at 29. A missed fitting
  // does not ask for it however long ago it was, and without booking in the app the appointments
  // are left out of account.
  test.each([
    ['a fitting 31 minutes ago', [fitting(31)], true, inProfile('AppointmentAttendance')],
    ['a fitting 29 minutes ago', [fitting(29)], true, status],
    ['a fitting missed', [fitting(31, { appointment_status: 'NO_SHOW' })], true, status],
    ['no booking in the app', [fitting(31)], false, status],
  ])('%s', async (_, appointments, isOn, outcome) => {
    const answers = { handleAppointments: async () => isOn };
    const decision = await tap('AFTER_SALES_START', { treatment: pending, appointments }, answers);
    expect(outcomeOf(decision)).toBe(outcome);
    // Both ways end on the status screen, so the path alone would not tell them apart. With
    // booking in the app the aligners still count as ordered, because no fitting is completed;
    // without it the onboarding follows at once.
    if (outcome === status)
      expect(paramsIn(decision)).toMatchObject({
        type: isOn ? 'ALIGNERS_ORDERED' : 'TREATMENT_ONBOARDING',
      });
  });

  test('are in use after the fitting', async () => {
    // The second fitting alone would open the attendance page, as 31 minutes do above. The
    // completed one beside it must win.
    const appointments = [fitting(99, { appointment_status: 'COMPLETED' }), fitting(31)];
    const answers = { handleAppointments: async () => true };
    const decision = await tap('AFTER_SALES_START', { treatment: pending, appointments }, answers);
    expect(paramsIn(decision)).toEqual({ type: 'TREATMENT_ONBOARDING' });
  });
});

test('what the analytics hear of the dashboard pushes', async () => {
  // The figures return in the event below: 47 hours divided by 24 are 1.958 days, rounded to
  // '1.96', and aligner 8 of 20 becomes '8/20'. The start nine days back makes this a treatment
  // under way.
  const treatment = {
    start_date: days(-9),
    next_aligner_date: new Date(now.getTime() + 47 * 3_600_000).toISOString(),
    current_aligner: 8,
    no_of_aligner: 20,
  };
  const eventOf = async (type: string) => (await tap(type, { treatment })).event;
  expect(await eventOf('LUM_SMART_MOVE_TO_NEXT_ALIGNER')).toEqual({
    id: 'lumSmart_s2_notifications_clicked',
    properties: {
      name: 'LumSmart S2 Ready To Switch Aligners',
      lumsmart_flow: 'time to switch',
      date_diff_next_switch_date: '1.96',
      day_of_week: 'Monday',
      aligner_set_number: '8/20',
    },
  });
  const events = await Promise.all(TMDASHBOARD_NOTIFICATION_TYPES.map(eventOf));
  // Five of the dashboard types have no event of their own. A new type without one raises this
  // count, so leaving the analytics out has to be a deliberate choice.
  expect(events.filter((event) => !event)).toHaveLength(5);
});

test('a patient who is signed out goes to the sign-in; what is for everybody opens', () => {
  // Taken from the handlers themselves, so a new push type that has no link for signed-out people
  // shows up in the list below. For the types listed, deciding goes on to the push rules even
  // without a session. The order is that of the handlers.
  const everything = [...notificationTypeHandlers.keys()];
  expect(everything.filter((type) => !linkForSignedOut(type))).toEqual([
    'OBT',
    'CLINIC_CSAT_SURVEY',
    'REVIEW_COLLECTION',
  ]);
  expect(linkForSignedOut('INTERCOM_CHAT')).toBe('intercom');
  expect(linkForSignedOut('IPR_APPOINTMENT')).toBe('treatment-monitoring');
});

describe('a tapped notification', () => {
  const appointment = { appointment: { appointmentId: 7 } };
  // The same appointment in the shapes in which it can arrive: the context at the top or under
  // data, as an object or as JSON text, and data itself as text. All have to yield the number 7.
  test.each([
    ['from iOS', { context: appointment }],
    ['from Android', { context: JSON.stringify(appointment) }],
    ['that launched the app', { id: '1', title: 't', body: 'b', data: { context: appointment } }],
    ['that launched it on Android', { data: { context: JSON.stringify(appointment) } }],
    ['all as text', { data: JSON.stringify({ context: appointment }) }],
  ])('%s tells its appointment', (_, payload) => {
    expect(readTappedNotification(payload)?.appointmentId).toBe(7);
  });

  // Lists and counts may come as values or as text. Both rows must give the same result, so the
  // count "2" has to become the number 2, and productName is renamed to product.
  test.each([
    [{ data: { ids: ['a', 'b'], metaData: [{ productName: 'White', count: 2 }], url: 'u' } }],
    [{ data: { ids: '["a","b"]', metaData: '[{"productName":"White","count":"2"}]', url: 'u' } }],
  ])('asks for reviews: %j', (payload) => {
    expect(readTappedNotification(payload)).toMatchObject({
      url: 'u',
      reviewIds: ['a', 'b'],
      products: [{ product: 'White', notification_count: 2 }],
    });
  });

  test('that cannot be read gives nothing', () => {
    // Text that is cut off cannot be parsed, and '7' is valid JSON but no object; both give
    // undefined, on which deciding ends with nothing to open.
    expect(readTappedNotification({ context: '{"survey":' })).toBeUndefined();
    expect(readTappedNotification({ context: '7' })).toBeUndefined();
    // No payload at all is different from an unreadable one: it gives a notification without
    // reviews, so its callers can go on with the push type alone.
    expect(readTappedNotification(undefined)).toMatchObject({ reviewIds: [] });
  });
});
