import { showVisitChanged } from '@/core/messages/showFailure';
import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';

import { isBody, isTurnedDown } from './answers';
import { showHeldFailure } from './apiCall';
import type { Answer } from './apiCall';
import { isErrorRecord } from './errorRecord';
import { currentSession } from './session/session';

/**
 * For `mayGo`: a change hits whatever visit the clinic has by then, and a page can have been open for days.
 * `load` brings the store up to date, and `isMeant` says whether the change is for what stands there.
 */
export const checkStillFor = async (
  load: () => Promise<Answer<unknown>>,
  isMeant: () => boolean,
) => {
  const session = currentSession();
  const answer = await load();
  if (session !== currentSession()) return false;
  if (isBody(answer) && isMeant()) return true;
  // A visit that is gone is refused, or answered with nothing.
  if (isErrorRecord(answer) && !isTurnedDown(answer)) showHeldFailure(answer);
  else showVisitChanged();
  return false;
};

export const awaitSlots: readonly AppointmentStatus[] = ['NONE', 'PREFERRED_SLOTS_REQUESTED'];

export const heldAppointment = (appointmentId: Id, { auth } = store.getState()) =>
  auth.appointments.find((each) => sameId(each.appointment_id, appointmentId));

/** What patients say of a visit. All else is for the clinic to say, or cannot be taken back. */
const saidByPatient: readonly AppointmentStatus[] = [
  'PREFERRED_SLOTS_SUBMITTED',
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
  'COULD_NOT_MAKE_IT',
];

const timeOf = ({ actual_appointment_date: date }: Appointment) => Date.parse(date ?? '') || 0;

/** Whether a visit still is what somebody has seen, as far as the store knows. */
export const isAsSeen = (seen: Appointment, state?: RootState) => {
  const held = heldAppointment(seen.appointment_id, state) ?? seen;
  return (
    timeOf(held) === timeOf(seen) &&
    held.doctor_clinic === seen.doctor_clinic &&
    [seen.appointment_status, ...saidByPatient].includes(held.appointment_status)
  );
};

/** They have a time, or the clinic asks for none: slots sent for them would undo what it has booked. */
export const takeNoSlots: readonly AppointmentStatus[] = [
  'COULD_NOT_MAKE_IT',
  'CONFIRMED_BY_CLINIC',
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
  'COMPLETED',
  'NO_SHOW',
  'CANCELLED',
];

export const takesSlots = (appointmentId: Id, state?: RootState) => {
  const status = heldAppointment(appointmentId, state)?.appointment_status;
  return !status || !takeNoSlots.includes(status);
};
