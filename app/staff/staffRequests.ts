import { Logger } from '@/core/logging/Logger';
import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { amountOr, fieldOf } from '@/core/records/readRecord';
import { needed, readList, recordReader, text } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

import { fullName, readPatientItem } from './list/patientRows';
import type { PatientQuery } from './list/patientRows';

const reported = <Answer>(what: string, answer: Answer) => {
  if (isErrorRecord(answer)) Logger.error(new Error(`${what}: ${answer.statusCode}`), what);
  return answer;
};

/** One slice of the patients. The last one has a `next_offset` of 0 or -1. */
export const getPatients = (
  data: PatientQuery,
  offset: number,
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('GET_PATIENTS'),
      url: `/users/list/filter-request/doctor/${offset}`,
      extraPayload,
    },
    (body) => ({
      list: readList(fieldOf(body, 'list'), readPatientItem),
      next_offset: amountOr(fieldOf(body, 'next_offset'), 0),
    }),
  );

/** Every request that arrives turns the patient's flag over. Without an alert: it may have, though it seems to have failed. */
export const starPatient = async (patient_id: Id) =>
  reported(
    'Starring a patient failed',
    await apiCall(
      {
        API_CALL: { method: 'POST', data: { patient_id } },
        TYPES: phasesOf('STAR_PATIENT'),
        url: '/treatment/is-flag',
        extraPayload: silent,
      },
      (body) => ({ body }),
    ),
  );

const readEmployee = recordReader('Employee', {
  id: needed(idIn, ''),
  first_name: text,
  last_name: text,
  email: needed(text, ''),
});

export const getEmployeeList = async () =>
  reported(
    'Loading the employees failed',
    await apiCall(
      {
        API_CALL: { method: 'GET' },
        TYPES: phasesOf('GET_EMPLOYEE_LIST'),
        url: '/users/all?role=EMPLOYEE',
        extraPayload: silent,
      },
      (body) => ({
        list: readList(fieldOf(body, 'list'), readEmployee).map((person) => ({
          id: person.id,
          name: fullName(person),
          email: person.email,
        })),
      }),
    ),
  );
