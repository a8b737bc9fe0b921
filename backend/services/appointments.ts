import { activitiesOf, makeSurvey } from '../activities';
import { appointmentsOf } from '../appointments';
import type { Appointment } from '../appointments';
import { dayOf, now } from '../clock';
import { doctorOf, leavesOf, timingsOf } from '../doctors';
import type { Person } from '../people';
import { instantIn, listIn, oneOfIn } from '../readers';
import { fieldsOf, onReset, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';

const statuses = [
  'PREFERRED_SLOTS_SUBMITTED',
  'CONFIRMED_BY_PATIENT_AND_CLINIC',
  'COULD_NOT_MAKE_IT',
  'COMPLETED',
  'NO_SHOW',
] as const;

const booked = ['CONFIRMED_BY_CLINIC', 'CONFIRMED_BY_PATIENT_AND_CLINIC'];

const closed = ['COULD_NOT_MAKE_IT', ...booked, 'COMPLETED', 'NO_SHOW', 'CANCELLED'];

let isBookedInApp = true;
onReset(() => {
  isBookedInApp = true;
});

const appointmentOf = (person: Person, id = ''): Appointment =>
  appointmentsOf(person).find(({ appointment_id }) => appointment_id === id) ??
  refuse(404, 'Appointment not found');

const slotOf = (slot: unknown) => {
  const fields = fieldsOf(slot);
  const [from, to] = [instantIn(fields, 'from'), instantIn(fields, 'to')];
  if (from >= to) refuse(400, 'A slot must end after it begins');
  if (Date.parse(to) < now()) refuse(400, 'A slot is in the past');
  return { from, to, ...(fields.isAllDay === 'true' && { isAllDay: 'true' }) };
};

/** A visit that took place asks how it was; one that did not is planned anew by the clinic. */
const update = (person: Person, appointment: Appointment, fields: Record<string, unknown>) => {
  const status = oneOfIn(fields, 'appointment_status', statuses);
  if (status === 'PREFERRED_SLOTS_SUBMITTED') {
    const slots = listIn(fields, 'patient_preferred_slots_date_time').map(slotOf);
    if (slots.length !== 3) refuse(400, 'Three slots are needed');
    if (closed.includes(appointment.appointment_status))
      refuse(400, 'The appointment is not open for booking');
    appointment.patient_preferred_slots_date_time = slots;
  } else if (status === appointment.appointment_status) return appointment;
  else if (!booked.includes(appointment.appointment_status))
    refuse(400, 'The appointment is not booked');
  const start = Date.parse(appointment.actual_appointment_date ?? '');
  if ((status === 'COMPLETED' || status === 'NO_SHOW') && start > now())
    refuse(400, 'The appointment has not taken place yet');
  if (status === 'COMPLETED') {
    appointment.open_surveys = true;
    activitiesOf(person).push(
      makeSurvey(`${appointment.appointment_id}-staff`, 'CLINIC_STAFF_CSAT_SURVEY'),
      makeSurvey(`${appointment.appointment_id}-dentist`, 'DENTIST_CSAT_SURVEY'),
    );
  }
  if (typeof fields.decline_type === 'string') appointment.decline_type = fields.decline_type;
  if (typeof fields.decline_reason === 'string') appointment.decline_reason = fields.decline_reason;
  appointment.appointment_status = status;
  return appointment;
};

export const service: Service = {
  routes: {
    'GET /control-panel/v1/treatment/appointments': signedIn((person, { query }) => {
      const ids = (query.get('treatmentIds') ?? '').split(',');
      return {
        body: appointmentsOf(person).filter(({ treatment_id }) => ids.includes(treatment_id)),
      };
    }),
    'GET /control-panel/v1/treatment/appointments/:id': signedIn((person, { params }) => ({
      body: appointmentOf(person, params.id),
    })),
    'GET /control-panel/v1/treatment/:id/appointment/active': signedIn((person, { params }) => ({
      body: appointmentsOf(person).filter(
        ({ treatment_id, appointment_status }) =>
          treatment_id === params.id && booked.includes(appointment_status),
      ),
    })),
    'PUT /control-panel/v1/treatment/appointment/:id': signedIn((person, { params, body }) => ({
      body: { data: update(person, appointmentOf(person, params.id), fieldsOf(body)) },
    })),
    'GET /control-panel/v1/treatment/appointment/surveys/:id': signedIn((person, { params }) => {
      const { appointment_id } = appointmentOf(person, params.id);
      return {
        body: activitiesOf(person).filter(
          ({ id, complete }) => id.startsWith(`${appointment_id}-`) && !complete,
        ),
      };
    }),

    'GET /control-panel/v1/treatment/appointment-slot/:id': signedIn((person, { params }) => {
      appointmentOf(person, params.id);
      const timings = timingsOf(doctorOf(person));
      return { body: { data: { get_doctor_working_hours: { timings } } } };
    }),
    // The two bounds look like instants, but only their dates count.
    'GET /control-panel/v1/treatment/doctor-leaves/:id': signedIn((person, { params, query }) => {
      appointmentOf(person, params.id);
      const bound = (name: string) => instantIn(Object.fromEntries(query), name).slice(0, 10);
      const [from, to] = [bound('from'), bound('to')];
      const leaves = leavesOf(person).filter(
        ({ start_date, end_date }) => dayOf(start_date) <= to && dayOf(end_date) >= from,
      );
      return { body: { data: { get_doctor_working_hours: { leaves } } } };
    }),
    'GET /control-panel/v1/users/feature': signedIn(() => ({
      body: { is_appointment_revamp_enabled: isBookedInApp },
    })),
    /** { enabled }: whether visits are booked and confirmed in the app. */
    'POST /dev/appointment-revamp': ({ body }) => {
      isBookedInApp = fieldsOf(body).enabled === true;
      return { body: { enabled: isBookedInApp } };
    },
  },
};
