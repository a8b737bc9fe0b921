import { activitiesOf, makeSurvey } from '../activities';
import { appointmentsOf } from '../appointments';
import type { Appointment } from '../appointments';
import { dateOnly, now } from '../clock';
import type { Person } from '../people';
import { instantIn, listIn, oneOfIn } from '../readers';
import { fieldsOf, refuse } from '../service';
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

const appointmentOf = (person: Person, id = ''): Appointment =>
  appointmentsOf(person).find(({ appointment_id }) => appointment_id === id) ??
  refuse(404, 'Appointment not found');

const slotOf = (slot: unknown) => {
  const fields = fieldsOf(slot);
  const [from, to] = [instantIn(fields, 'from'), instantIn(fields, 'to')];
  if (from >= to) refuse(400, 'A slot must end after it begins');
  return { from, to, ...(fields.isAllDay === 'true' && { isAllDay: 'true' }) };
};

/** A visit that took place asks how it was; one that did not is planned anew by the clinic. */
const update = (person: Person, appointment: Appointment, fields: Record<string, unknown>) => {
  const status = oneOfIn(fields, 'appointment_status', statuses);
  if (status === 'PREFERRED_SLOTS_SUBMITTED') {
    const slots = listIn(fields, 'patient_preferred_slots_date_time').map(slotOf);
    if (slots.length === 0) refuse(400, 'At least one slot is needed');
    appointment.patient_preferred_slots_date_time = slots;
  } else if (!booked.includes(appointment.appointment_status))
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

const weekdays = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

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

    // The doctor works from 01:00 to 10:00 UTC, which is the day in all markets.
    'GET /control-panel/v1/treatment/appointment-slot/:id': signedIn((person, { params }) => {
      appointmentOf(person, params.id);
      const timings = weekdays.map((day) => ({
        day,
        is_working: day !== 'SUNDAY',
        available_hours: day === 'SUNDAY' ? [] : [{ start_time: '01:00:00', end_time: '10:00:00' }],
      }));
      return { body: { data: { get_doctor_working_hours: { timings } } } };
    }),
    'GET /control-panel/v1/treatment/doctor-leaves/:id': signedIn((person, { params }) => {
      appointmentOf(person, params.id);
      const leaves = [{ start_date: dateOnly(9), end_date: dateOnly(10) }];
      return { body: { data: { get_doctor_working_hours: { leaves } } } };
    }),
    'GET /control-panel/v1/users/feature': signedIn(() => ({
      body: { is_appointment_revamp_enabled: true },
    })),
  },
};
