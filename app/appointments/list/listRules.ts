/*
 * Decides which tab a visit belongs to and which button texts its card carries. Nearly every rule
 * comes down to a status plus one question: has a date, shifted by some days or minutes, passed?
 * Functions that depend on the time take `now` as their last argument, defaulting to the current
 * time, and splitAppointments hands a single `now` to all its checks so that the tabs agree.
 */
import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { CONFIRMED_APPT } from '../appointmentConstants';
import type { ButtonTexts } from '../card/AppointmentCard';

/**
 * A missing date has to be caught before parsing, since dayjs(undefined) means the current time.
 */
type MaybeDate = string | null | undefined;

/** Whether the moment so long after the date has passed. Without a date it never has. */
const hasPassed = (now: Date, date: MaybeDate, after = 0, unit: 'day' | 'minute' = 'minute') =>
  Boolean(date) && dayjs(date).add(after, unit).isBefore(now);

const unbooked: readonly AppointmentStatus[] = [
  'NONE',
  'PREFERRED_SLOTS_REQUESTED',
  'PREFERRED_SLOTS_SUBMITTED',
];
const closed: readonly AppointmentStatus[] = ['COMPLETED', 'NO_SHOW', 'CANCELLED'];

/**
 * Requires an actual date; an expected one is not enough. A visit starting exactly now still
 * counts as ahead.
 */
export const isBookedAhead = (
  { appointment_status: status, actual_appointment_date: actual }: Appointment,
  now = new Date(),
) => CONFIRMED_APPT.includes(status) && Boolean(actual) && !hasPassed(now, actual);

/** Both in the server's order. Visits are booked one after the other, so only the next one shows. */
export const splitAppointments = (appointments: readonly Appointment[], now = new Date()) => {
  const enabled = appointments.filter((each) => each.enabled === true);
  // The first unbooked visit in list order, not the one with the earliest date. It is undefined
  // when there is none, and then matches nothing below.
  const nextToBook = enabled.find((each) => unbooked.includes(each.appointment_status));
  const upcoming = enabled.filter((each) => {
    const isDeclined = each.appointment_status === 'COULD_NOT_MAKE_IT';
    return each === nextToBook || isDeclined || isBookedAhead(each, now);
  });
  // Confirmed visits are past by date, falling back to the expected date when there is no actual
  // one; with neither they stay out. Closed visits are past whatever their date.
  const past = enabled.filter((each) =>
    CONFIRMED_APPT.includes(each.appointment_status)
      ? hasPassed(now, each.actual_appointment_date || each.expected_appointment_date)
      : closed.includes(each.appointment_status),
  );
  return { upcoming, past };
};

const CONFIRM_DAYS_BEFORE = 2;
const VISIT_MINUTES = 30;

/**
 * The negative shift moves the date back: a visit on 17 June at 10:00 can be confirmed after 15
 * June 10:00. There is no upper limit, so this stays true once the visit has begun.
 */
export const isTimeToConfirm = (actualDate: MaybeDate, isRevampOn: boolean, now = new Date()) =>
  isRevampOn && hasPassed(now, actualDate, -CONFIRM_DAYS_BEFORE, 'day');

/**
 * An empty text stands for no button, so calling this without arguments gives a card without
 * buttons.
 */
const buttons = (primaryButtonText = '', secondaryButtonText = ''): ButtonTexts => ({
  primaryButtonText,
  secondaryButtonText,
});

export const handleUpcomingAppointmentButtonText = (
  appointment: Appointment,
  isRevampOn: boolean,
  now = new Date(),
): ButtonTexts => {
  const { advance_notice_period: notice, expected_appointment_date: expected } = appointment;
  switch (appointment.appointment_status) {
    case 'NONE':
    case 'PREFERRED_SLOTS_REQUESTED':
      // The type check lets a notice of 0 through, which a truthiness test would drop. Expected on
      // 25 June with 14 days' notice, booking opens once the same time on 11 June has passed.
      return isRevampOn && typeof notice === 'number' && hasPassed(now, expected, -notice, 'day')
        ? buttons(translations.Appointments_book_appointment)
        : buttons();
    case 'PREFERRED_SLOTS_SUBMITTED':
      return buttons(translations.Appointments_view_slots);
    case 'CONFIRMED_BY_CLINIC':
      return isTimeToConfirm(appointment.actual_appointment_date, isRevampOn, now)
        ? buttons(translations.Appointments_confirm_appointment)
        : buttons(translations.Appointments_view_appointment);
    case 'CONFIRMED_BY_PATIENT_AND_CLINIC':
      return buttons(translations.Appointments_view_appointment);
    default:
      return buttons();
  }
};

export const handlePastAppointmentButtonText = (
  { appointment_status: status, actual_appointment_date: actual, open_surveys }: Appointment,
  isRevampOn: boolean,
  now = new Date(),
): ButtonTexts => {
  // Looks at the actual date alone, unlike splitAppointments, so a visit that is past by its
  // expected date gets no attendance buttons. The revamp waits out the 30 minutes of the visit
  // first.
  if (CONFIRMED_APPT.includes(status) && hasPassed(now, actual, isRevampOn ? VISIT_MINUTES : 0))
    return buttons(
      translations.Appointment_CheckIn_i_showed_up,
      translations.Appointment_CheckIn_i_could_not_make_it,
    );
  return status === 'COMPLETED' && open_surveys
    ? buttons(translations.Appointment_CheckIn_rate_your_experiance)
    : buttons();
};
