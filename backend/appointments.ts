import { at } from './clock';
import { doctorOf } from './doctors';
import type { Person } from './people';
import { perPerson } from './service';
import { coursesOf } from './treatments';

export type Appointment = {
  appointment_id: string;
  treatment_id: string;
  appointment_status: string;
  appointment_type: string;
  appointment_type_label: string;
  expected_appointment_date: string;
  actual_appointment_date: string | null;
  doctor_name: string;
  doctor_clinic: string;
  enabled: boolean;
  advance_notice_period: number;
  open_surveys: boolean;
  patient_preferred_slots_date_time: unknown[];
  decline_type?: string;
  decline_reason?: string;
};

type Visit = [status: string, type: string, expectedIn: number, time?: string];

const firstVisits: Record<string, Visit[]> = {
  wira: [
    ['COMPLETED', 'FITTING', -80, '10:30'],
    ['CONFIRMED_BY_CLINIC', 'MID_REVIEW', 5, '15:00'],
    ['PREFERRED_SLOTS_REQUESTED', 'IPR', 28],
    // Nobody has said yet whether this one took place.
    ['CONFIRMED_BY_PATIENT_AND_CLINIC', 'RE_CHECK', -3, '11:00'],
    ['NO_SHOW', 'IPR', -24, '16:00'],
    ['CANCELLED', 'RE_SCAN', -40],
    ['NO_SHOW_RESCHEDULED', 'IPR', -52, '09:30'],
    ['RESCHEDULED', 'FITTING', -84, '10:30'],
    ['NONE', 'FINAL_REVIEW', 120],
  ],
  hana: [
    ['COMPLETED', 'FITTING', -68, '11:00'],
    ['PREFERRED_SLOTS_SUBMITTED', 'MID_REVIEW', 12],
    ['COULD_NOT_MAKE_IT', 'IPR', 3, '14:30'],
  ],
  // Whether the aligners were handed over is for the app to ask.
  ploy: [['CONFIRMED_BY_CLINIC', 'FITTING', -1, '14:00']],
  dewi: [['NONE', 'FITTING', 24]],
  winnie: [
    ['COMPLETED', 'FITTING', -310, '16:30'],
    ['COMPLETED', 'FINAL_REVIEW', -28, '12:00'],
  ],
};

const visitOf = (person: Person, [status, type, day, time]: Visit, index: number): Appointment => {
  const { name: doctor_name, clinic: doctor_clinic } = doctorOf(person);
  return {
    appointment_id: `visit-${person.id}-${index + 1}`,
    treatment_id: coursesOf(person).at(-1)?.treatment.id ?? '',
    appointment_status: status,
    appointment_type: type,
    appointment_type_label: type,
    expected_appointment_date: at(day, time ?? '10:00'),
    actual_appointment_date: time ? at(day, time) : null,
    doctor_name,
    doctor_clinic,
    enabled: true,
    advance_notice_period: 30,
    open_surveys: false,
    patient_preferred_slots_date_time:
      status === 'PREFERRED_SLOTS_SUBMITTED'
        ? [
            { from: at(day, '10:00'), to: at(day, '12:00') },
            { from: at(day, '15:00'), to: at(day, '17:00') },
            { from: at(day + 7, '09:00'), to: at(day + 7, '18:00'), isAllDay: 'true' },
          ]
        : [],
  };
};

const appointments = perPerson((person) =>
  (firstVisits[person.id] ?? []).map((visit, index) => visitOf(person, visit, index)),
);

export const appointmentsOf = appointments.of;

/** Every treatment has a visit at which its aligners are handed over; one that is there stays. */
export const addFitting = (
  person: Person,
  treatment_id: string,
  status: string,
  inDays: number,
) => {
  const visits = appointmentsOf(person);
  const isThere = visits.some(
    (visit) => visit.treatment_id === treatment_id && visit.appointment_type === 'FITTING',
  );
  if (isThere) return;
  const fitting = visitOf(person, [status, 'FITTING', inDays, '14:00'], visits.length);
  visits.push({ ...fitting, treatment_id });
};
