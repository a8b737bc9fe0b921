import type { PatientRow } from '@/core/records/Patient';
import { isBody } from '@/core/requests/answers';
import { silent } from '@/core/requests/onFailure';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { takingTurns } from '@/core/requests/takingTurns';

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
    if (slice.list.some(({ patient }) => patient?.id === id)) return true;
    offset = slice.next_offset || -1;
  }
  return false;
};

const inTurn = takingTurns('stars');

/** Gives whether the star now stands as wanted. */
export const setStar = async (id: PatientId, isOn: boolean, onLate: () => void) => {
  const isMade = async (what: string) => {
    const isOnNow = await isStarred(id);
    return isOnNow === undefined ? undefined : String(isOnNow) === what;
  };
  const what = String(isOn);
  const end = await inTurn(() =>
    sendOnce({
      name: `star ${id}`,
      what,
      isMade,
      // The server only turns a star over, and another screen may have done that already.
      send: async () => ((await isMade(what)) ? {} : starPatient(id)),
      isBrief: true,
    }),
  );
  if (!end) return false;
  if (end.was === 'open') void end.later.then((wasMade) => wasMade && onLate());
  return isBody(tellEnd(end));
};
