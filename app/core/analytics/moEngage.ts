import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import type { User } from '@/core/records/User';
import { createHash } from '@/core/website/createHash';
import { crm } from '@/platform/outside/crm/crm';
import { getPushToken } from '@/platform/notifications/localNotifications';

const SYNC_AFTER = 2000;
const RETRY_AFTER = 5000;

/** Whom the service knows. At first that may be somebody from an earlier start, whom it remembers by itself. */
let known: User | undefined = {};

export const moEngageSetUserTracking = (user: User) => {
  known = user;
  crm.setUniqueId(createHash(user.email ?? ''));
  crm.setUserName(user.fullName ?? '');
  crm.setFirstName(user.firstName ?? '');
  crm.setLastName(user.lastName ?? '');
  crm.setEmail(user.email ?? '');
  crm.setAttribute('User Country', user.countryName ?? '');
};

export const moEngageTrackEvent = (
  name: string,
  properties: Readonly<Record<string, unknown>> = {},
) => {
  const given = Object.entries(properties).filter(
    ([, value]) => value !== undefined && value !== null,
  );
  crm.trackEvent(name, Object.fromEntries(given));
};

/** Who signs out may be made known again until the session has ended: then this is called once more. */
export const moEngageLogout = () => {
  if (!known) return;
  known = undefined;
  crm.logout();
};

/** An iPhone hands its token over itself, and Android one that is renewed. */
export const moEngageSendFCMToken = async (): Promise<void> => {
  if (!AppConfig.IS_ANDROID) return;
  const person = known;
  const token = await getPushToken();
  if (person === known) crm.setPushToken(token);
};

export const syncMoEngageOnBackground = () => {
  try {
    crm.syncInteractionData();
  } catch (error) {
    Logger.log('MoEngage background sync failed', error);
  }
};

const syncSoon = () => setTimeout(syncMoEngageOnBackground, SYNC_AFTER);

const retryToken = async (user: User) => {
  if (user !== known) return;
  try {
    await moEngageSendFCMToken();
    syncSoon();
  } catch (error) {
    Logger.log('FCM token retry failed', error);
  }
};

/** Tells the service who uses the app and where their push messages go. */
export const registerPushForUser = async (user?: User | null): Promise<void> => {
  if (!user?.email) return;
  moEngageSetUserTracking(user);
  if (!AppConfig.IS_ANDROID) {
    void crm.registerForPush();
    syncSoon();
    return;
  }
  try {
    await moEngageSendFCMToken();
    syncSoon();
  } catch (error) {
    Logger.log('FCM token registration failed, will retry', error);
    setTimeout(() => void retryToken(user), RETRY_AFTER);
  }
};
