import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import type { User } from '@/core/records/User';
import { moEngageOnboarding } from '@/core/requests/UserApi';
import { sendHttp } from '@/core/requests/httpClient';
import type { HttpAnswer } from '@/core/requests/httpClient';
import { createHash } from '@/core/website/createHash';
import { IS_APP_DEBUG } from '@/core/website/externalUrls';
import { crm } from '@/platform/outside/crm';
import { getPushToken } from '@/platform/notifications/localNotifications';

const SYNC_AFTER = 2000;
const RETRY_AFTER = 5000;

export const moEngageSetUserTracking = (user: User) => {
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

/** iOS hands its token over itself when the phone is registered for push. */
export const moEngageSendFCMToken = async (): Promise<void> => {
  if (AppConfig.IS_ANDROID) crm.setPushToken(await getPushToken());
};

export const syncMoEngageOnBackground = () => {
  try {
    crm.syncInteractionData();
  } catch (error) {
    Logger.log('MoEngage background sync failed', error);
  }
};

const syncSoon = () => setTimeout(syncMoEngageOnBackground, SYNC_AFTER);

const retryToken = async () => {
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
    setTimeout(retryToken, RETRY_AFTER);
  }
};

/**
 * Makes the person's customer record at the service, once. Where it fails the person stays unmarked,
 * and the next start tries again; so it does in a browser and wherever else there is no key for it.
 */
export const createUserInMoengage = async (user: User): Promise<HttpAnswer | undefined> => {
  const encryptedKey = buildSetting(
    IS_APP_DEBUG === 'true' ? 'MOENGAGE_API_KEY_DEBUG' : 'MOENGAGE_API_KEY_RELEASE',
  );
  const encryptedWorkspace = buildSetting('MOENGAGE_WORKSPACE_ID');
  const address = buildSetting('CRM_URL');
  if (!encryptedKey || !encryptedWorkspace || !address || !user.email) return undefined;

  const workspace = aesDecryption(encryptedWorkspace);
  try {
    const answer = await sendHttp({
      method: 'POST',
      url: `${address}/v1/customer/${encodeURIComponent(workspace)}`,
      params: { app_id: workspace },
      headers: {
        Authorization: `Basic ${btoa(`${workspace}:${aesDecryption(encryptedKey)}`)}`,
        'Content-Type': 'application/json',
      },
      body: {
        type: 'patient',
        customer_id: createHash(user.email),
        attributes: { email: user.email },
      },
    });
    if (answer.status >= 200 && answer.status < 300)
      await moEngageOnboarding({ syncedToMoEngage: true });
    else Logger.log(`MoEngage refused the customer record: ${answer.status}`);
    return answer;
  } catch (error) {
    Logger.log('MoEngage did not get the customer record', error);
    return undefined;
  }
};
