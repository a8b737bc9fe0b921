/*
 * Checks how visits are sorted into the two tabs and which button texts each state offers. All
 * three functions take the current time as an argument, so a fixed `now` replaces fake timers, and
 * dates are built as offsets from it. The tables lean on the boundaries, where a moment equal to
 * `now` has not passed yet.
 */
import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';

import {
  handlePastAppointmentButtonText,
  handleUpcomingAppointmentButtonText,
  splitAppointments,
} from './listRules';

/**
 * Months count from zero, so this is 15 June 2024, 10:00 local time.
 */
const now = new Date(2024, 5, 15, 10);
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * 60_000).toISOString();
const inDays = (days: number) => inMinutes(days * 24 * 60);

type Fields = Partial<Appointment>;
/**
 * The id defaults to the status, which lets the expected lists below read as statuses. Visits that
 * share a status get an id of their own through `fields`.
 */
const visit = (appointment_status: AppointmentStatus, fields: Fields = {}): Appointment => ({
  appointment_id: appointment_status,
  appointment_status,
  enabled: true,
  ...fields,
});
const at = (actual_appointment_date: string): Fields => ({ actual_appointment_date });
/**
 * Leaving out the notice period leaves it undefined, which is not the same as a notice of 0 days.
 */
const expected = (days: number, advance_notice_period?: number): Fields => ({
  expected_appointment_date: inDays(days),
  advance_notice_period,
});

// The disabled visit comes first on purpose: it must be dropped before the next visit to book is
// looked for, or it would take the place of PREFERRED_SLOTS_SUBMITTED.
test('each visit is in one tab at most, in the order of the reply', () => {
  const { upcoming, past } = splitAppointments(
    [
      visit('NONE', { enabled: false }),
      visit('CANCELLED'),
      visit('CONFIRMED_BY_CLINIC', { appointment_id: 'this minute', ...at(inMinutes(0)) }),
      visit('PREFERRED_SLOTS_SUBMITTED'),
      visit('NONE'),
      visit('COULD_NOT_MAKE_IT', at(inDays(-3))),
      visit('CONFIRMED_BY_CLINIC', { appointment_id: 'begun', ...at(inMinutes(-1)) }),
      visit('CONFIRMED_BY_CLINIC', { appointment_id: 'was expected', ...expected(-1) }),
      visit('CONFIRMED_BY_CLINIC', { appointment_id: 'is expected', ...expected(1) }),
      visit('CONFIRMED_BY_CLINIC', { appointment_id: 'undated' }),
      visit('CONFIRMED_BY_PATIENT_AND_CLINIC', { ...expected(-5), ...at(inDays(2)) }),
      visit('RESCHEDULED', at(inDays(2))),
      visit('NO_SHOW_RESCHEDULED', at(inDays(-2))),
      visit('NO_SHOW'),
      visit('COMPLETED'),
    ],
    now,
  );
  // A visit starting exactly now is still upcoming, and a declined one stays despite its date
  // three days ago. The last one was expected five days ago, but its actual date in two days wins.
  // The enabled NONE visit is missing because an earlier one is still to be booked.
  expect(upcoming.map((each) => each.appointment_id)).toEqual([
    'this minute',
    'PREFERRED_SLOTS_SUBMITTED',
    'COULD_NOT_MAKE_IT',
    'CONFIRMED_BY_PATIENT_AND_CLINIC',
  ]);
  // "was expected" has no actual date, so its expected date of yesterday decides. "is expected"
  // and "undated" are in neither tab, as are the two rescheduled statuses.
  expect(past.map((each) => each.appointment_id)).toEqual([
    'CANCELLED',
    'begun',
    'was expected',
    'NO_SHOW',
    'COMPLETED',
  ]);
});

type Case = [status: AppointmentStatus, fields: Fields, isRevampOn: boolean, texts: string];
/**
 * Empty texts are filtered out, so '' in a table means no button at all, and two buttons read as
 * "primary | secondary".
 */
const textsOf = (buttons: object) => Object.values(buttons).filter(Boolean).join(' | ');

// Expected in 10 days with 14 days' notice, booking opened 4 days ago. With 10 days' notice it
// would open at this very moment, which does not count as passed. A notice of 0 is valid, while a
// missing notice or date offers nothing.
test.each<Case>([
  ['NONE', expected(10, 14), true, 'Book appointment now'],
  ['NONE', expected(10, 14), false, ''],
  ['PREFERRED_SLOTS_REQUESTED', expected(10, 10), true, ''],
  ['PREFERRED_SLOTS_REQUESTED', expected(-1, 0), true, 'Book appointment now'],
  ['NONE', expected(-1), true, ''],
  ['NONE', { advance_notice_period: 14 }, true, ''],
  ['PREFERRED_SLOTS_SUBMITTED', {}, false, 'View submitted slots'],
  ['CONFIRMED_BY_CLINIC', at(inDays(3)), true, 'View appointment'],
  ['CONFIRMED_BY_CLINIC', at(inDays(1)), true, 'Confirm your appointment'],
  ['CONFIRMED_BY_CLINIC', at(inDays(1)), false, 'View appointment'],
  ['CONFIRMED_BY_PATIENT_AND_CLINIC', at(inDays(1)), true, 'View appointment'],
  ['COULD_NOT_MAKE_IT', at(inDays(1)), true, ''],
])('a coming visit %s %j, revamp %s, offers "%s"', (status, fields, isRevampOn, texts) => {
  const buttons = handleUpcomingAppointmentButtonText(visit(status, fields), isRevampOn, now);
  expect(textsOf(buttons)).toBe(texts);
});

const attendance = 'I showed up | I could not make it';

// With the revamp on, 30 minutes after the start is still too early and 31 is enough; with it off,
// attendance can be answered as soon as the start has passed. An expected date alone does not
// bring up these buttons.
test.each<Case>([
  ['CONFIRMED_BY_PATIENT_AND_CLINIC', at(inMinutes(-30)), true, ''],
  ['CONFIRMED_BY_PATIENT_AND_CLINIC', at(inMinutes(-10)), false, attendance],
  ['CONFIRMED_BY_CLINIC', at(inMinutes(-31)), true, attendance],
  ['CONFIRMED_BY_CLINIC', expected(-3), false, ''],
  ['COMPLETED', at(inDays(-1)), true, ''],
  ['COMPLETED', { open_surveys: true }, true, 'Rate your experience'],
  ['NO_SHOW', { ...at(inDays(-1)), open_surveys: true }, true, ''],
])('a past visit %s %j, revamp %s, offers "%s"', (status, fields, isRevampOn, texts) => {
  const buttons = handlePastAppointmentButtonText(visit(status, fields), isRevampOn, now);
  expect(textsOf(buttons)).toBe(texts);
});
