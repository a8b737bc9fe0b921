import { isRecord, textOr } from '@/core/records/readRecord';
import type { UnknownRecord } from '@/core/records/readRecord';

import { Storage } from './Storage';

/** What a guest has sent so far: contact details, answers, and a record for each photo. */
export const readStoredDetails = async (): Promise<UnknownRecord> => {
  const details = await Storage.retrieveOBTDetails();
  return isRecord(details) ? details : {};
};

export const addToStoredDetails = async (more: UnknownRecord) =>
  Storage.storeOBTDetails({ ...(await readStoredDetails()), ...more });

/** The address under which a guest's lead was filed; "" without one. */
export const readStoredEmail = async () => textOr((await readStoredDetails()).email, '');
