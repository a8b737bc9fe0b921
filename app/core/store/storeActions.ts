import type { ThunkAction } from 'redux-thunk';

import type { StoreAction } from './actions';
import { SAVE_PATIENTS, SAVE_TREATMENT, STORE_RESET } from './ActionTypes';
import type { RootState } from './rootReducer';
import type { StoredTreatment } from './storedRecords';

export type AsyncAction<Result = void> = ThunkAction<
  Promise<Result>,
  RootState,
  undefined,
  StoreAction
>;

export const storeTreatment =
  (payload: StoredTreatment | null, callback?: () => void): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SAVE_TREATMENT, payload });
    callback?.();
  };

export const resetStore = (): AsyncAction => async (dispatch) => {
  dispatch({ type: STORE_RESET });
};

export const storePatients =
  (payload: readonly unknown[], callback?: () => void): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SAVE_PATIENTS, payload });
    callback?.();
  };
