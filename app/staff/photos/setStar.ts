import { sameId } from '@/core/records/Id';
import type { PatientRow } from '@/core/records/Patient';
import { isBody } from '@/core/requests/answers';
import { silent } from '@/core/requests/onFailure';
import { OVERTAKEN, sendingInOrder } from '@/core/requests/sendingInOrder';

import { NO_FILTER } from '../filter/filterForm';
import { patientQuery } from '../list/patientRows';
import { getPatients, starPatient } from '../staffRequests';

type PatientId = PatientRow['patientID'];

const starredPatients = patientQuery(null, '', { ...NO_FILTER, flagged_patients: true });

/** Nothing where it could not be had. */
const isStarred = async (id: PatientId) => {
  for (let offset = 0; offset >= 0;) {
    const slice = await getPatients(starredPatients, offset, silent);
    if (!isBody(slice)) return undefined;
    if (slice.list.some(({ patient }) => sameId(patient?.id, id))) return true;
    offset = slice.next_offset || -1;
  }
  return false;
};

const sendInOrder = sendingInOrder('stars');

/** Gives whether the star was set, also where it is to change again. */
export const setStar = async (id: PatientId, isOn: boolean, onLate: () => void) => {
  const isMade = async (what: string) => {
    const isOnNow = await isStarred(id);
    return isOnNow === undefined ? undefined : String(isOnNow) === what;
  };
  const what = String(isOn);
  // The server only turns a star over, and another screen may have done that already.
  const send = async () => ((await isMade(what)) ? {} : starPatient(id));
  const change = { name: `star ${id}`, what, isMade, send, isBrief: true };
  const answer = await sendInOrder(change, onLate);
  return isBody(answer) || answer === OVERTAKEN;
};
