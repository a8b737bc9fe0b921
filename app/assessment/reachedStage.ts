import { isSignedIn } from '@/core/requests/session/session';
import { readStoredEmail } from '@/core/storage/assessmentDetails';
import { Storage } from '@/core/storage/Storage';
import { OBT_STAGE_UPDATE } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

type Stage = 'Zazir questions page' | 'Photo Upload 1' | 'Completed';

/** How far the assessment has come: a guest's is kept on the device, everybody else's is in the lead. */
export const readStage = async (): Promise<unknown> =>
  isSignedIn()
    ? store.getState().alignerAcquisition.OBTDropOff
    : Storage._retrieveDataItem('OBT_stage');

/** To be called once the service knows of it. */
export const keepStage = async (stage: Stage) => {
  if (isSignedIn()) store.dispatch({ type: OBT_STAGE_UPDATE, stage });
  else await Storage._storeDataItem('OBT_stage', stage);
};

/** Whether the assessment filed under this address is over. Its form would set the lead back. */
export const isHandedIn = async (email: string) =>
  (await readStage()) === 'Completed' && (isSignedIn() || (await readStoredEmail()) === email);
