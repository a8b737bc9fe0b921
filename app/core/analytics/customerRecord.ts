import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import type { User } from '@/core/records/User';
import { sendHttp } from '@/core/requests/httpClient';
import type { HttpAnswer } from '@/core/requests/httpClient';
import { currentSession } from '@/core/requests/session/session';
import { moEngageOnboarding } from '@/core/requests/UserApi';
import { createHash } from '@/core/website/createHash';
import { IS_APP_DEBUG } from '@/core/website/externalUrls';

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
  const session = currentSession();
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
    if (answer.status < 200 || answer.status >= 300)
      Logger.log(`MoEngage refused the customer record: ${answer.status}`);
    // Otherwise it would mark whoever has signed in since.
    else if (session === currentSession()) await moEngageOnboarding({ syncedToMoEngage: true });
    return answer;
  } catch (error) {
    Logger.log('MoEngage did not get the customer record', error);
    return undefined;
  }
};
