import type { Reducer, Store } from 'redux';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { fieldOf, isRecord } from '@/core/records/readRecord';
import { Storage } from '@/core/storage/Storage';
import { deviceStorage } from '@/platform/storage/deviceStorage';

import type { StoreAction } from './actions';
import type { RootState } from './rootReducer';
import type { AuthState } from './slices/auth';
import { soundFields } from './soundState';

/**
 * The saved entry can be read by anybody who gets at the phone's files, so it goes without
 * the token and the bank account, and without web pages, whose addresses can sign a person in.
 * Nor is the patient saved whom a doctor or an employee has open.
 */
const withoutSecrets = (auth: AuthState): Partial<AuthState> => ({
  ...auth,
  token: undefined,
  session: undefined,
  user: { ...auth.user, bankDetails: undefined },
  treatment: auth.treatment?.patientID === undefined ? auth.treatment : null,
  shop_webview: undefined,
  blog_webview: undefined,
  skyTrail_webview: undefined,
});

/** Who is signed in follows from the stored session alone, also where nothing else was saved. */
const withToken = async <Saved>(saved: Saved): Promise<Saved> => {
  const auth = fieldOf(saved, 'auth');
  const bearer = await Storage._retrieveUserToken();
  const token = bearer?.replace('Bearer ', '') || null;
  return { ...saved, auth: { ...(isRecord(auth) && auth), token } };
};

/** Saves `auth`, `chat` and `photos` as they change, and brings them back at the next start. */
export const persisted = (reducer: Reducer<RootState, StoreAction>) =>
  persistReducer(
    {
      key: 'root',
      keyPrefix: '',
      storage: deviceStorage,
      whitelist: ['auth', 'chat', 'photos'],
      transforms: [
        createTransform(withoutSecrets, null, { whitelist: ['auth'] }),
        createTransform(null, soundFields, { blacklist: ['_persist'] }),
      ],
      migrate: withToken,
      // A field that an older version did not save gets its initial value.
      stateReconciler: autoMergeLevel2,
      timeout: 10_000,
    },
    reducer,
  );

/** Starts restoring; the app is drawn once that is over. */
export const createPersistor = (store: Store<RootState, StoreAction>) => persistStore(store);
