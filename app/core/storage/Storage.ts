import { Logger } from '@/core/logging/Logger';
import { amountOr, fieldOf, readJson } from '@/core/records/readRecord';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import type { KeyValueStorage } from '@/platform/storage/deviceStorage';
import { secureStorage } from '@/platform/storage/secureStorage';

/** What screens remember on the phone, each under its own name. */
export const StorageKeys = {
  appsflyer_device_id: 'appsflyer_device_id',
  chat_info_shown: 'chat_info_shown',
  clinic_review_initial_reminder: 'clinic_review_initial_reminder',
  clinic_review_picture_upload_popup: 'clinic_review_picture_upload_popup',
  start_lumstage_popup: 'start_lumstage_popup',
  lumstage_review_popup: 'lumstage_review_popup',
  refinement_additional_oc_initiated_reminder: 'refinement_additional_oc_initiated_reminder',
  habit_dashboard_guided: 'habit_dashboard_guided',
  OBT_completed: 'OBT_completed',
  OBT_details: 'OBT_details',
  OBT_stage: 'OBT_stage',
  privacy_policy_accepted: 'privacy_policy_accepted',
  show_retainers_last_aligner_popup: 'show_retainers_last_aligner_popup',
  hide_retainers_photo_upload_for_review: 'hide_retainers_photo_upload_for_review',
  last_aligner_photo_upload_success: 'last_aligner_photo_upload_success',
  last_aligner_photo_upload_via_myprogress: 'last_aligner_photo_upload_via_myprogress',
  rp_onboarding_data: 'rp_onboarding_data',
  rp_onboarding_status: 'rp_onboarding_status',
  tm_home_guided: 'tm_home_guided',
  wear_log_guided: 'wear_log_guided',
  tm_progress_guided: 'tm_progress_guided',
  tm_appointment_guided: 'tm_appointment_guided',
  instabug_guided: 'instabug_guided',
  new_tag_enabled: 'new_tag_enabled',
  referral_campaign_rules_shown: 'referral_campaign_rules_shown',
  referral_campaign_guide_shown: 'referral_campaign_guide_shown',
  smile_journey_modal_shown: 'smile_journey_modal_shown',
  camera_feature_popup_shown: 'camera_feature_popup_shown',
  pinch_guide_shown: 'pinch_guide_shown',
} as const;

export type StorageKey = keyof typeof StorageKeys;

const secrets = ['userToken', 'refreshToken', 'sessionOwner', 'resumeToken'] as const;
type Secret = (typeof secrets)[number];
const isSecret = (key: string): key is Secret => secrets.some((secret) => secret === key);
const placeOf = (key: string) => (isSecret(key) ? secureStorage : deviceStorage);

const readDevice = async (key: string) => {
  try {
    return await deviceStorage.getItem(key);
  } catch {
    return null;
  }
};

/** `value` is null for a removal. `over` is what the device has there all the same, once it has refused. */
type Unwritten = { value: string | null; over?: string | null };

/** What the device does not take, as where it is full, holds as long as the app runs; but for secrets. */
const unwritten = new Map<string, Unwritten>();

const change = async (key: string, value: string | null): Promise<boolean> => {
  const held: Unwritten = { value };
  if (!isSecret(key)) unwritten.set(key, held);
  try {
    await (value === null ? placeOf(key).removeItem(key) : placeOf(key).setItem(key, value));
    // A later one may be on its way.
    if (unwritten.get(key) === held) unwritten.delete(key);
    return true;
  } catch {
    held.over = await readDevice(key);
    return false;
  }
};

const write = (key: string, value: string) => change(key, value);
const remove = (key: string) => change(key, null);

const read = async (key: string): Promise<string | null> => {
  if (isSecret(key)) return (await readSecret(key)) ?? null;
  const there = await readDevice(key);
  const held = unwritten.get(key);
  // Another window may have written since.
  const isNewest = held && (held.over === undefined || held.over === there);
  return isNewest ? held.value : there;
};

/** A phone that has just been switched on or unlocked may need a moment for its keychain. */
const TRIES = 5;
const BETWEEN_TRIES = 300;

/** Nothing where it can't be read: it may still be there. */
export const readPatiently = async (
  place: KeyValueStorage,
  key: string,
): Promise<string | null | undefined> => {
  for (let tries = 1; tries <= TRIES; tries += 1) {
    try {
      return await place.getItem(key);
    } catch {
      if (tries < TRIES) await new Promise((resolve) => setTimeout(resolve, BETWEEN_TRIES));
    }
  }
  return undefined;
};

const readSecret = (key: Secret) => readPatiently(secureStorage, key);

/** Goes on after a failure, so that one broken entry does not keep the others on the phone. */
const removeAll = async (keys: readonly string[]): Promise<boolean> => {
  let isDone = true;
  for (const key of keys) isDone = (await remove(key)) && isDone;
  return isDone;
};

const readStored = async (key: string): Promise<unknown> => readJson((await read(key)) ?? '', null);

const writeJson = (key: string, value: unknown) => write(key, JSON.stringify(value) ?? 'null');

const assessmentKeys = ['OBT_details', 'OBT_completed', 'OBT_stage'];
const sessionKeys = ['userToken', 'refreshToken', 'sessionOwner'];
const personalKeys = [
  'treatment',
  '@first_time',
  'isLanguageSet',
  'habitMessages',
  '@disclaimer_shown',
  'resumeToken',
  'chat_info_shown',
  'OBT_completed',
  'OBT_details',
  'OBT_stage',
  'appointment_slots',
];

const keptOrderOf = (buyer: string) => `kept_order ${buyer}`;
const refillOf = (buyer: string) => `kept_refill ${buyer}`;
const openChangeOf = (person: string, name: string) => `open_change ${person} ${name}`;
const WAITING_PHOTOS = 'waiting_photos ';
export const KEPT_FOR = 7 * 24 * 60 * 60_000;

/** Whoever has not come back by then may have no account any more. */
const removeOldChanges = async () => {
  const keys = await deviceStorage.getAllKeys().catch(() => []);
  for (const key of keys.filter((each) => /^(kept_order|kept_refill|open_change) /.test(each))) {
    const sentAt = amountOr(fieldOf(await readStored(key), 'sentAt'), 0);
    if (Date.now() - sentAt > KEPT_FOR) await remove(key);
  }
};

/** The phone's memory of texts by key. Nothing here throws: a failure reads as false or null. */
export const Storage = {
  _storeUserTokenAsync: (token: string) => write('userToken', `Bearer ${token}`),
  storeInitialBrazeNotificationForAndroid: (payload: unknown) => writeJson('notification', payload),
  storeRefreshToken: (token: string) => write('refreshToken', token),
  retrieveRefreshToken: () => read('refreshToken'),
  storeSessionOwner: (person: string) => write('sessionOwner', person),
  retriveInitialBrazeNotificationForAndroid: () => readStored('notification'),
  setIsNotificationInitialRequestMade: () => write('isNotificationInitialRequestMade', 'true'),
  getIsNotificationInitialRequestMade: () => read('isNotificationInitialRequestMade'),
  storeApptSlots: (slots: unknown) => writeJson('appointment_slots', slots),
  retrieveApptSlots: () => readStored('appointment_slots'),
  /** An order that has not ended waits for the person who made it, also over a sign-out. */
  storeKeptOrder: (buyer: string, order: unknown) => writeJson(keptOrderOf(buyer), order),
  retrieveKeptOrder: (buyer: string) => readStored(keptOrderOf(buyer)),
  clearKeptOrder: (buyer: string) => removeAll([keptOrderOf(buyer), 'resumeToken']),
  /** So does what an unpaid one has taken out of the cart. */
  storeRefill: (buyer: string, refill: unknown) => writeJson(refillOf(buyer), refill),
  retrieveRefill: (buyer: string) => readStored(refillOf(buyer)),
  clearRefill: (buyer: string) => remove(refillOf(buyer)),
  /** So does a change whose answer was lost. */
  storeOpenChange: (person: string, name: string, sent: unknown) =>
    writeJson(openChangeOf(person, name), sent),
  retrieveOpenChange: (person: string, name: string) => readStored(openChangeOf(person, name)),
  clearOpenChange: (person: string, name: string) => remove(openChangeOf(person, name)),
  /** So do photos that could not be sent before a session ended by itself. */
  storeWaitingPhotos: (person: string, photos: unknown) =>
    writeJson(WAITING_PHOTOS + person, photos),
  retrieveWaitingPhotos: (person: string) => readStored(WAITING_PHOTOS + person),
  clearWaitingPhotos: (person: string) => remove(WAITING_PHOTOS + person),
  /** But for this, which throws where it can't be read: whose photos don't wait, loses them. */
  listWhosePhotosWait: async () => {
    const keys = new Set([...(await deviceStorage.getAllKeys()), ...unwritten.keys()]);
    return [...keys].flatMap((key) =>
      key.startsWith(WAITING_PHOTOS) ? key.slice(WAITING_PHOTOS.length) : [],
    );
  },
  storeResumeToken: (token: string) => write('resumeToken', token),
  storeOBTDetails: (details: unknown) => writeJson('OBT_details', details),
  retrieveOBTDetails: () => readStored('OBT_details'),

  _storeLanguage: async (code: string): Promise<null> => {
    if (!(await write('@language', code))) Logger.log('error in storing language ');
    return null;
  },
  _storeOnboardingDisplayedStatus: async (): Promise<null> => {
    if (!(await write('isOnboardingDisplayed', 'true')))
      Logger.log('error in storing onboard displayed status ');
    return null;
  },
  _retrieveOnboardingDisplayedStatus: () => read('isOnboardingDisplayed'),
  /** Null where there is none, and nothing where it cannot be read: it may still be there. */
  readSecret,
  /** With "Bearer " in front, as it goes into a request's header. */
  _retrieveUserToken: () => read('userToken'),
  _retrieveLanguage: () => read('@language'),

  _storeDataItem: async (name: StorageKey, value: string | number | boolean): Promise<boolean> =>
    Object.keys(StorageKeys).includes(name) && write(name, String(value)),

  /** What was stored, as JSON where it is: true, false, a record; else the text itself. */
  _retrieveDataItem: async (key: string): Promise<unknown> => {
    const text = await read(key);
    if (text === null) return null;
    const value = readJson(text, text);
    // An identifier of many digits would lose the last ones as a number.
    return typeof value === 'number' && String(value) !== text ? text : value;
  },

  storeIsLanguageSetByUser: () => write('isLanguageSet', 'true'),
  retrieveIsLanguageSetByUser: () => read('isLanguageSet'),
  storeShowClinicFeedbackSurvey: () => write('showClinicFeedbackSurvey', 'true'),
  retrieveShowClinicFeedbackSurvey: () => read('showClinicFeedbackSurvey'),
  _clearDataItem: (key: string) => remove(key),
  clearOBTData: () => removeAll(assessmentKeys),

  /** What else is stored of the person whose session it is, or was. */
  clearPersonalData: () => removeAll(personalKeys),

  /** Ends the session on this phone. */
  _clearStorage: async (): Promise<boolean> => {
    const isCleared = await removeAll([...sessionKeys, ...personalKeys]);
    await removeOldChanges();
    return isCleared;
  },
};
