import { zuluFormat } from '@/core/constants/dateFormats';
import type { Id } from '@/core/records/Id';
import { fieldOf } from '@/core/records/readRecord';
import {
  flag,
  listReader,
  needed,
  readList,
  recordReader,
  text,
} from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import { withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import * as types from '@/core/store/ActionTypes';
import dayjs, { englishDate } from '@/localization/dayjs';

/** "HH:mm:ss", in UTC. */
const readWorkingPeriod = recordReader('WorkingPeriod', {
  start_time: needed(text),
  end_time: needed(text),
});
export type WorkingPeriod = RecordIn<typeof readWorkingPeriod>;

const readWorkingDay = recordReader('DoctorWorkingDay', {
  /** "MONDAY", as the clinic's own calendar has it. */
  day: needed(text),
  is_working: needed(flag, false),
  available_hours: needed(listReader(readWorkingPeriod), []),
});
export type DoctorWorkingDay = RecordIn<typeof readWorkingDay>;

const readLeave = recordReader('DoctorLeave', {
  start_date: needed(text),
  end_date: needed(text),
});
export type DoctorLeave = RecordIn<typeof readLeave>;

const listIn = (body: unknown, name: 'timings' | 'leaves') =>
  fieldOf(fieldOf(fieldOf(body, 'data'), 'get_doctor_working_hours'), name);

/** The working week of the appointment's doctor, in UTC. */
export const fetchDoctorAppointments = (appointmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('FETCH_DOC_AVAILIBILITY'),
      url: `/treatment/appointment-slot/${encodeURIComponent(appointmentId)}`,
      extraPayload: withAlert,
    },
    (body) => readList(listIn(body, 'timings'), readWorkingDay),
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
    (body) => readList(listIn(body, 'leaves'), readLeave),
  );

/** For the month of this day. The service wants calendar dates: they bear a "Z", but are not converted. */
export const leavesQuery = (day: string) => {
  const [from, to] = [dayjs(day).startOf('month'), dayjs(day).endOf('month')].map(
    (bound) => `${englishDate(bound, zuluFormat)}Z`,
  );
  return `from=${from}&to=${to}`;
};
