import { zuluFormat } from '@/core/constants/dateFormats';
import type { Id } from '@/core/records/Id';
import { fieldOf, listOf } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';
import dayjs, { englishDate } from '@/localization/dayjs';

import type { DoctorLeave, DoctorWorkingDay, WorkingPeriod } from './doctorWeek';

const hasTexts = (value: unknown, ...names: string[]) =>
  names.every((name) => typeof fieldOf(value, name) === 'string');

const isPeriod = (value: unknown): value is WorkingPeriod =>
  hasTexts(value, 'start_time', 'end_time');

const isLeave = (value: unknown): value is DoctorLeave => hasTexts(value, 'start_date', 'end_date');

const isWeekday = (value: unknown): value is { day: string } => hasTexts(value, 'day');

const listIn = (body: unknown, name: 'timings' | 'leaves') =>
  fieldOf(fieldOf(fieldOf(body, 'data'), 'get_doctor_working_hours'), name);

/** The working week of the appointment's doctor, in UTC. */
export const fetchDoctorAppointments = (appointmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.FETCH_DOC_AVAILIBILITY_INIT,
        successType: types.FETCH_DOC_AVAILIBILITY_SUCCESS,
        failureType: types.FETCH_DOC_AVAILIBILITY_FAIL,
      },
      url: `/treatment/appointment-slot/${encodeURIComponent(appointmentId)}`,
      extraPayload: withAlert,
    },
    (body): DoctorWorkingDay[] =>
      listOf(listIn(body, 'timings'), isWeekday).map((entry) => ({
        day: entry.day,
        is_working: fieldOf(entry, 'is_working') === true,
        available_hours: listOf(fieldOf(entry, 'available_hours'), isPeriod),
      })),
  );

export const fetchDoctorLeaves = (appointmentId: Id, query: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: types.FETCH_DOC_LEAVES_SUCCESS,
        failureType: types.FETCH_DOC_LEAVES_FAIL,
      },
      url: `/treatment/doctor-leaves/${encodeURIComponent(appointmentId)}?${query}`,
      extraPayload: withAlert,
    },
    (body) => listOf(listIn(body, 'leaves'), isLeave),
  );

/** For the month of this day. The service wants calendar dates: they bear a "Z", but are not converted. */
export const leavesQuery = (day: string) => {
  const [from, to] = [dayjs(day).startOf('month'), dayjs(day).endOf('month')].map(
    (bound) => `${englishDate(bound, zuluFormat)}Z`,
  );
  return `from=${from}&to=${to}`;
};
