import { readList } from '@/core/records/recordReader';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { readActivity } from '@/core/records/Activity';
import { readAppointment } from '@/core/records/Appointment';
import type { Appointment, PreferredSlotSent } from '@/core/records/Appointment';
import { fieldOf } from '@/core/records/readRecord';
import type { Treatment } from '@/core/records/Treatment';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { isBody } from './answers';
import { apiCall } from './apiCall';
import type { ExtraPayload } from './apiCall';
import { isErrorRecord } from './errorRecord';
import { silent, withAlert } from './onFailure';
import { sendOnce, tellEnd } from './sendOnce';
import { takingTurns } from './takingTurns';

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
const keepChange = (appointmentId: Id, data: PreferredSlots | Attendance) =>
  store.dispatch({
    type: types.FETCH_APPOINTMENTS_SUCCESS,
    res: store
      .getState()
      .auth.appointments.map((each) =>
        sameId(each.appointment_id, appointmentId) ? { ...each, ...data } : each,
      ),
  });

/** What a change makes of a visit, to know it by in the clinic's record. */
const stateOf = ({
  appointment_status: status,
  patient_preferred_slots_date_time: slots = [],
}: Pick<Appointment, 'appointment_status' | 'patient_preferred_slots_date_time'>) =>
  status === 'PREFERRED_SLOTS_SUBMITTED'
    ? [status, ...slots.flatMap(({ from, to }) => [Date.parse(from), Date.parse(to)])].join(' ')
    : status;

const inTurn = takingTurns('visits');

/** One after the other: the clinic goes by what it got last. */
const update = (appointmentId: Id, data: PreferredSlots | Attendance) =>
  inTurn(async () => {
    const end = await sendOnce({
      name: `visit ${appointmentId}`,
      what: stateOf(data),
      isMade: async (state) => {
        const visit = await getAppointment(appointmentId, silent);
        return visit && isBody(visit) ? stateOf(visit) === state : undefined;
      },
      send: () =>
        apiCall({
          API_CALL: { method: 'PUT', data },
          TYPES: {
            requestType: types.SET_APPOINTMENT_INIT,
            successType: types.SET_APPOINTMENT_SUCCESS,
            failureType: types.SET_APPOINTMENT_FAIL,
          },
          url: `/treatment/appointment/${encodeURIComponent(appointmentId)}`,
          extraPayload: silent,
        }),
      isHarmlessTwice: true,
    });
    if (end.was === 'made') keepChange(appointmentId, data);
    if (end.was === 'open')
      void end.later.then((wasMade) => wasMade && keepChange(appointmentId, data));
    return tellEnd(end);
  });

export const setAppointment = (appointmentId: Id, data: PreferredSlots) =>
  update(appointmentId, data);

export const setAppointmentAttendance = (appointmentId: Id, data: Attendance) =>
  update(appointmentId, data);

export const getAppointment = (id: Id, extraPayload: ExtraPayload = withAlert) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.FETCH_APPOINTMENT_INIT,
        successType: types.FETCH_APPOINTMENT_SUCCESS,
        failureType: types.FETCH_APPOINTMENT_FAIL,
      },
      url: `/treatment/appointments/${encodeURIComponent(id)}`,
      extraPayload,
    },
    readAppointment,
  );

/** Whether appointments are booked in the app. */
export const isAppointmentEnabled = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.GET_APPOINTMENT_STATUS_INIT,
        successType: types.GET_APPOINTMENT_STATUS_SUCCESS,
        failureType: types.GET_APPOINTMENT_STATUS_FAIL,
      },
      url: '/users/feature',
      extraPayload: silent,
    },
    (body) => ({
      is_appointment_revamp_enabled: fieldOf(body, 'is_appointment_revamp_enabled') === true,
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
      TYPES: {
        requestType: types.FETCH_APPOINTMENT_SURVEY_INIT,
        successType: types.FETCH_APPOINTMENT_SURVEY_SUCCESS,
        failureType: types.FETCH_APPOINTMENT_SURVEY_FAIL,
      },
      url: `/treatment/appointment/surveys/${encodeURIComponent(id)}`,
      extraPayload: withAlert,
    },
    (body) => readList(body, readActivity),
  );
