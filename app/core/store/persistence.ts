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

/** One that can't be read yet, as on a phone that was restarted and not unlocked since, is not empty. */
const isStorageEmpty = async () =>
  (await deviceStorage.getAllKeys().catch(() => undefined))?.length === 0;

const storedToken = async (): Promise<string | null> => {
  const bearer = await Storage._retrieveUserToken();
  // An iPhone keeps the keychain of an app that is removed, and hands it to whoever installs the app next.
  if (bearer && (await isStorageEmpty())) {
    await Storage._clearStorage();
    return null;
  }
  return bearer?.replace('Bearer ', '') || null;
};

/** Who is signed in follows from the stored session alone, also where little else was saved. */
const withToken = async <Saved>(saved: Saved): Promise<Saved> => {
  const auth = fieldOf(saved, 'auth');
  const token = await storedToken();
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
