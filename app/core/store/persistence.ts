import { Platform } from 'react-native';
import type { Reducer, Store } from 'redux';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import type { Persistor } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { fieldOf, isRecord, readJson, textOr } from '@/core/records/readRecord';
import { readPatiently, Storage } from '@/core/storage/Storage';
import { isAppInFront, onAppStateChange } from '@/platform/device/appState';
import { withinTime } from '@/platform/device/timeLimit';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import type { KeyValueStorage } from '@/platform/storage/deviceStorage';
import { canHaveOthers } from '@/platform/storage/otherWindows';

import type { StoreAction } from './actions';
import { besideOtherWindows } from './besideOtherWindows';
import type { RootState } from './rootReducer';
import { setPhotosAside } from './photosSetAside';
import { initialAuthState } from './slices/auth';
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

/** Nothing where the keychain can't be read: the token may still be there. */
const storedToken = async (): Promise<string | null | undefined> => {
  const bearer = await Storage.readSecret('userToken');
  // An iPhone keeps the keychain of an app that is removed, and hands it to whoever installs the app next. On
  // Android the storage is also empty where its database was damaged, and has been begun anew.
  // Where the saved entry has not been read in time, this would wait for the same.
  if (bearer && Platform.OS === 'ios' && isOurs && (await isStorageEmpty())) {
    await Storage._clearStorage();
    return null;
  }
  return bearer && bearer.replace('Bearer ', '');
};

let isOurs = true;

/**
 * The saved entry belongs to whoever's session is stored. Where somebody else is here, as in another window
 * of the browser, nothing is written to it; nor before that session and the entry itself have been read.
 */
export const claimSaved = (isHere: boolean) => {
  isOurs = isHere;
};

/** For so long a start waits for what is stored, and then goes on without. */
const START_WAITS = 10_000;

const inTime = <Value>(reading: Promise<Value>) =>
  withinTime(START_WAITS, () => reading).catch(() => undefined);

/** Of what a start goes on without. They come back to their person with the profile. */
const keepPhotosOf = (auth: unknown, photos: unknown) =>
  setPhotosAside({
    auth: { ...initialAuthState, ...soundFields(auth) },
    photos: soundFields(photos),
  });

const takeUpLate = async (text: string | null | undefined) => {
  // Whoever has signed in or out since has no part in it.
  if (text === undefined || isOurs) return;
  const saved = readJson(text ?? '', null);
  const slice = (name: string) => readJson(textOr(fieldOf(saved, name), ''), null);
  await keepPhotosOf(slice('auth'), slice('photos'));
  claimSaved(true);
};

/** What this window has last read, or saved of its own. It lacks what others have added since, which so stays. */
let lastSaved: string | null = null;

/** After a sign-out nothing stays of what other windows have saved, whoever it was for. */
export const writeOverOthers = () => {
  lastSaved = null;
};

const savedEntry: KeyValueStorage = {
  getItem: async (key) => {
    const reading = readPatiently(deviceStorage, key);
    const text = await inTime(reading);
    claimSaved(text !== undefined);
    if (text === undefined) void reading.then(takeUpLate);
    lastSaved = text ?? null;
    return lastSaved;
  },
  removeItem: (key) => deviceStorage.removeItem(key),
  setItem: async (key, value) => {
    if (!isOurs) return;
    const there = canHaveOthers ? await deviceStorage.getItem(key) : null;
    const text =
      lastSaved && there && there !== lastSaved
        ? besideOtherWindows(value, lastSaved, there)
        : value;
    await deviceStorage.setItem(key, text);
    lastSaved = value;
  },
};

/**
 * A browser's window may have saved for somebody else, and a full phone still has what was saved for the one
 * before. A full device may also have noted no owner.
 */
const isOwnersData = async (auth: unknown) => {
  const owner = await inTime(Storage.readSecret('sessionOwner'));
  return !owner || owner === fieldOf(fieldOf(auth, 'user'), 'id');
};

/** What somebody can have without a session. */
const ofGuest = (auth: unknown) =>
  Object.fromEntries(
    Object.entries(isRecord(auth) ? auth : {}).filter(([name]) =>
      ['countryDetails', 'obt_user'].includes(name),
    ),
  );

/**
 * Who is signed in follows from the stored session alone, also where little else was saved. What was saved
 * for another person is dropped.
 */
const withSession = async <Saved>(saved: Saved): Promise<Saved> => {
  const auth = fieldOf(saved, 'auth');
  const token = await inTime(storedToken());
  if (token === undefined) claimSaved(false);
  if (token && (await isOwnersData(auth)))
    return { ...saved, auth: { ...(isRecord(auth) && auth), token } };
  // Nobody has signed out here: their person may be the next to sign in, and it is then written over.
  if (token !== null) await keepPhotosOf(auth, fieldOf(saved, 'photos'));
  return { ...saved, auth: { ...ofGuest(auth), token: token || null }, chat: {}, photos: {} };
};

/** Saves `auth`, `chat` and `photos` as they change, and brings them back at the next start. */
export const persisted = (reducer: Reducer<RootState, StoreAction>) =>
  persistReducer(
    {
      key: 'root',
      keyPrefix: '',
      storage: savedEntry,
      whitelist: ['auth', 'chat', 'photos'],
      transforms: [
        createTransform(withoutSecrets, null, { whitelist: ['auth'] }),
        createTransform(null, soundFields, { blacklist: ['_persist'] }),
      ],
      migrate: withSession,
      // A field that an older version did not save gets its initial value.
      stateReconciler: autoMergeLevel2,
      // Each reading has its own limit. This one would begin as a guest's start does, and save that.
      timeout: 0,
    },
    reducer,
  );

let persistor: Persistor | undefined;

/** Resolves once it is saved what the store holds by now. */
export const saveNow = async () => {
  await persistor?.flush();
};

/**
 * Saving waits for a timer, and Android stops them all while another app is in front. It may end this one there, and
 * what was sent meanwhile would seem not to have been.
 */
const saveBehindOthers = (store: Store<RootState, StoreAction>) => {
  let isSaving = false;
  const save = () => {
    if (isSaving || isAppInFront()) return;
    // The store hears of that too.
    isSaving = true;
    void saveNow();
    isSaving = false;
  };
  store.subscribe(save);
  onAppStateChange(save);
};

/** Starts restoring; the app is drawn once that is over. */
export const createPersistor = (store: Store<RootState, StoreAction>) => {
  persistor = persistStore(store);
  saveBehindOthers(store);
  return persistor;
};
