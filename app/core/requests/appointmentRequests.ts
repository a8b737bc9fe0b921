import { flag, readList } from '@/core/records/recordReader';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { readActivity } from '@/core/records/Activity';
import { readAppointment } from '@/core/records/Appointment';
import type { Appointment, PreferredSlotSent } from '@/core/records/Appointment';
import { fieldOf } from '@/core/records/readRecord';
import type { Treatment } from '@/core/records/Treatment';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { isBody, toldBy } from './answers';
import { apiCall } from './apiCall';
import type { ExtraPayload } from './apiCall';
import { isErrorRecord } from './errorRecord';
import { silent, withAlert } from './onFailure';
import { phasesOf } from './phasesOf';
import { sendingInOrder } from './sendingInOrder';
import { awaitSlots, heldAppointment, isAsSeen, checkStillFor, takesSlots } from './visitAsSeen';

type PreferredSlots = {
  appointment_status: 'PREFERRED_SLOTS_SUBMITTED';
  patient_preferred_slots_date_time: readonly PreferredSlotSent[];
};

export type Attendance =
  | {
      appointment_status: 'CONFIRMED_BY_PATIENT_AND_CLINIC' | 'COULD_NOT_MAKE_IT' | 'COMPLETED';
    }
  | { appointment_status: 'NO_SHOW'; decline_type?: string; decline_reason?: string };

/** The treatments whose appointments belong together: those of this one, and the next. */
export const treatmentIdsOf = (treatment?: Treatment | null): readonly Id[] => {
  const next = treatment?.upcoming_treatment?.id;
  return [...(treatment?.clubbed_ids ?? []), ...(next ? [next] : [])];
};

/** The visits show it at once: a list that is slow to load, or fails, must not ask for it again. */
const keepChange = (appointmentId: Id, changed: Partial<Appointment>) =>
  store.dispatch({
    type: types.FETCH_APPOINTMENTS_SUCCESS,
    res: store
      .getState()
      .auth.appointments.map((each) =>
        sameId(each.appointment_id, appointmentId) ? { ...each, ...changed } : each,
      ),
  });

type Shown = Pick<Appointment, 'appointment_status' | 'patient_preferred_slots_date_time'>;

const slotsIn = ({ patient_preferred_slots_date_time: slots = [] }: Shown) =>
  slots.flatMap(({ from, to }) => [Date.parse(from), Date.parse(to)]).join(' ');

/** To know a change by in the clinic's record. */
const nameOf = (change: Shown) =>
  change.appointment_status === 'PREFERRED_SLOTS_SUBMITTED'
    ? slotsIn(change)
    : change.appointment_status;

/** Of slots that arrived, the clinic may have booked one already. */
const shows = (visit: Appointment, change: string) =>
  visit.appointment_status === change ||
  (slotsIn(visit) === change && !awaitSlots.includes(visit.appointment_status));

const isMade = async (appointmentId: Id, change: string) =>
  toldBy(await getAppointment(appointmentId, silent), (visit) => shows(visit, change));

const sendInOrder = sendingInOrder('visits');

const update = (
  appointmentId: Id,
  data: PreferredSlots | Attendance,
  onFoundMade?: (body: object) => unknown,
) => {
  const send = async () => {
    const answer = await apiCall({
      API_CALL: { method: 'PUT', data },
      TYPES: phasesOf('SET_APPOINTMENT'),
      url: `/treatment/appointment/${encodeURIComponent(appointmentId)}`,
      extraPayload: silent,
    });
    if (isBody(answer)) keepChange(appointmentId, data);
    return answer;
  };
  const seen = heldAppointment(appointmentId);
  const isMeant = () =>
    data.appointment_status === 'PREFERRED_SLOTS_SUBMITTED'
      ? takesSlots(appointmentId)
      : !seen || isAsSeen(seen) || isAsSeen({ ...seen, ...data }); // An earlier try may have arrived.
  return sendInOrder(
    {
      name: `visit ${appointmentId}`,
      what: nameOf(data),
      mayGo: () => checkStillFor(() => getAppointment(appointmentId, silent), isMeant),
      isMade: (change) => isMade(appointmentId, change),
      send,
      isHarmlessTwice: true,
    },
    onFoundMade,
  );
};

type Update<Data> = (
  appointmentId: Id,
  data: Data,
  onFoundMade?: (body: object) => unknown,
) => ReturnType<typeof update>;
export const setAppointment: Update<PreferredSlots> = update;
export const setAppointmentAttendance: Update<Attendance> = update;

/** What it brings also takes its place in the stored list of visits. */
export const getAppointment = async (id: Id, extraPayload: ExtraPayload = withAlert) => {
  const answer = await apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_APPOINTMENT'),
      url: `/treatment/appointments/${encodeURIComponent(id)}`,
      isLaidOver: true,
      extraPayload,
    },
    // Without a status of its own it leaves the one that is held.
    (body) => {
      const appointment_status = heldAppointment(id)?.appointment_status;
      return readAppointment({ appointment_status, ...Object(body) });
    },
  );
  if (answer && isBody(answer)) keepChange(id, answer);
  return answer;
};

/** Whether appointments are booked in the app. */
export const isAppointmentEnabled = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_APPOINTMENT_STATUS'),
      url: '/users/feature',
      extraPayload: silent,
    },
    (body) => ({
      is_appointment_revamp_enabled: flag(fieldOf(body, 'is_appointment_revamp_enabled')) === true,
    }),
  );

/** The same as yes or no; without an answer it is no. */
export const isRevampOn = async (): Promise<boolean> => {
  const answer = await isAppointmentEnabled();
  return !isErrorRecord(answer) && answer?.is_appointment_revamp_enabled === true;
};

export const getAppointmentSurvey = (id: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_APPOINTMENT_SURVEY'),
      url: `/treatment/appointment/surveys/${encodeURIComponent(id)}`,
      extraPayload: withAlert,
    },
    (body) => readList(body, readActivity),
  );
