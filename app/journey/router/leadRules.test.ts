import { getAlignerDetails } from '@/core/records/alignerDetails';
import type { LeadAppointment, LeadOpportunity, LeadRecord } from '@/core/records/Lead';
import dayjs from '@/localization/dayjs';

import { checkInOpens, visitViewOf } from '../checkIn/visitDay';
import { isSurveyDue, mayBookCall, sourcesOf, stepOf } from './leadRules';
import type { Circumstances, LeadStep } from './leadRules';

const on = (time: string, day = '03') => dayjs(`2025-03-${day}T${time}`);
const opportunity = (fields: LeadOpportunity, status = 'OPPORTUNITY') => ({
  status,
  opportunity: fields,
});
const accepted = (more?: LeadOpportunity) =>
  opportunity({ case_acceptance: 'Council Accepted', ...more });
const pending = (opp_photo_rejection_reason: string) =>
  opportunity({ case_acceptance: 'Pending_Sales', opp_photo_rejection_reason });
const visit = (time: string, more?: LeadAppointment, feedback_submitted = false) =>
  accepted({ feedback_submitted, appointment: { appt_date: on(time).toISOString(), ...more } });
const slots = { appointment: { appt_slots: [{}] } };
const call = { lumcal_appt_date: '2025-03-04T02:00:00Z' };
const moved = { reschedule_appt_slots: '05/03/2025 - All time slot' };
const stored = { hasStoredSlots: true };

test.each<[LeadRecord, Partial<Circumstances>, LeadStep]>([
  [{}, {}, 'home'],
  [{ status: 'Qualified' }, {}, 'underReview'],
  [{ status: 'Opportunity' }, {}, 'assessment'],
  [opportunity({ case_acceptance: 'Council Accepted' }, 'Closed Lost'), {}, 'assessment'],
  [opportunity({ case_acceptance: 'Council Rejected' }, 'Closed Lost'), {}, 'rejected'],
  [opportunity({ case_acceptance: 'Council Rejected' }), {}, 'rejected'],
  [opportunity({ case_acceptance: 'Others' }), {}, 'callAboutCase'],
  [opportunity({}), {}, 'underReview'],
  [pending('Others'), {}, 'callAboutPhotos'],
  [pending('Others;Lips Covering'), {}, 'retakePhotos'],
  [pending(''), {}, 'retakePhotos'],
  [accepted({ lumcal_appt_date: '  ' }), {}, 'bookCall'],
  [accepted({ experiment_flag: true }), { source: 'WOW' }, 'chooseClinic'],
  [accepted(slots), { source: 'notification' }, 'slotsRequested'],
  [accepted(slots), { source: 'WOW' }, 'home'],
  [accepted(call), {}, 'lumCal'],
  [accepted({ ...call, experiment_flag: true }), {}, 'wow_lumCal_without_slots'],
  [accepted({ ...call, ...slots }), { source: 'WOW' }, 'wow_lumCal_with_slots'],
  [visit('15:00'), { now: on('08:59:59') }, 'visitAhead'],
  [visit('15:00'), { now: on('09:00') }, 'checkIn'],
  [visit('08:00'), { now: on('23:59', '02') }, 'visitAhead'],
  [visit('08:00'), { now: on('07:44:59') }, 'visitAhead'],
  [visit('08:00'), { now: on('07:45') }, 'checkIn'],
  [visit('15:00'), { now: on('03:00', '04') }, 'checkIn'],
  [visit('15:00'), stored, 'confirmSlots'],
  [visit('15:00', moved), stored, 'rescheduled'],
  [visit('15:00', moved, true), stored, 'thanks'],
])('the lead %j with %j stands at %s', (lead, circumstances, step) => {
  const all = { now: on('10:00'), hasStoredSlots: false, ...circumstances };
  expect(stepOf(getAlignerDetails(lead), all)).toBe(step);
});

test('the calendar for a call is looked up only for an open case without a visit', () => {
  const leads = [
    pending(''),
    opportunity({ case_acceptance: 'Council Rejected' }),
    visit('15:00'),
    { status: 'Qualified' },
  ];
  expect(leads.map(getAlignerDetails).map(mayBookCall)).toEqual([true, false, false, false]);
});

test.each([
  [false, on('10:00'), '10:59', false],
  [false, on('10:00'), '11:01', true],
  [true, on('10:00', '09'), '10:00', true],
  [false, null, '23:00', false],
  [false, undefined, '23:00', false],
])('having shown up: %s, visit %s, at %s the survey is due: %s', (hasShownUp, at, time, isDue) =>
  expect(isSurveyDue(hasShownUp, at, on(time))).toBe(isDue),
);

test.each([
  ['VEVozuzuza', 'Fair', ['VEVozuzuza', 'VEVozuzuza']],
  ['WOW', 'Fair', ['Onboarding Flow - App', 'Fair']],
  [undefined, '', ['Onboarding Flow - App', 'Onboarding Flow - App']],
])('coming from %s, a lead from "%s" is filed under %j', (source, own, expected) => {
  const { leadSource, opportunitySource } = sourcesOf(source, own);
  expect([leadSource, opportunitySource]).toEqual(expected);
});

test.each([
  ['Booked', false, on('19:59:59'), 'checkIn'],
  ['Booked', false, on('20:00'), 'didYouShowUp'],
  ['Booked', false, on('08:00', '05'), 'didYouShowUp'],
  ['Booked', true, on('21:00'), 'checkIn'],
  ['Cancelled', false, on('21:00'), 'checkIn'],
  ['No Show', false, checkInOpens(on('15:00')), 'reschedule'],
])(
  'a visit that is %s, checked in: %s, shows at %s as %s',
  (appointmentStatus, checkedIn, now, view) =>
    expect(visitViewOf({ appointmentDate: on('15:00'), appointmentStatus, checkedIn }, now)).toBe(
      view,
    ),
);
