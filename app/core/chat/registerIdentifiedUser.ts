import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { getIntercomJWT } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { currentSession, isSignedIn } from '@/core/requests/session/session';
import { getPushToken, onNewPushToken } from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';
import { hasService } from '@/platform/outside/services';

type Attributes = Readonly<Record<string, unknown>>;

/** The care team's lists show names written together. */
const joined = (first?: string, last?: string) => `${first ?? ''}${last ?? ''}`;

const attributesOf = (user: User, treatment: Treatment, languageOverride: string) => ({
  api_base: `https://${aesDecryption(buildSetting('INTERCOM_ID'))}.intercom-messenger.com`,
  email: user.email,
  userId: user.id,
  name: joined(user.firstName, user.lastName),
  phone: user.phoneNumber,
  languageOverride,
  customAttributes: {
    salesforce_owner_name: joined(treatment.employee?.first_name, treatment.employee?.last_name),
    treatment_link: `${buildSetting('CONTROL_PANEL')}/#/treatment/edit/${treatment.id}/view`,
    doctor_name: joined(treatment.doctor?.first_name, treatment.doctor?.last_name),
    clinic_name: treatment.doctor?.clinic ?? '',
    opportunity_source: treatment.opportunity_source,
  },
});

const readPushToken = async () => {
  try {
    return await getPushToken();
  } catch (error) {
    Logger.log('The messenger goes without push messages:', error);
    return undefined;
  }
};

/** What a press has said of somebody whom it has yet to sign in. */
let unsaid: { session: number; attributes: Attributes } | undefined;

export const updateUser = (attributes: Attributes) => {
  if (messenger.isSignedIn()) messenger.updateUser(attributes);
  else unsaid = { session: currentSession(), attributes };
};

let tokenListener: (() => void) | undefined;

/** Without a token from the back-end nobody is signed in; the next start, or press on a chat button, tries again. */
export const registerIdentifiedUser = async (
  user: User,
  treatment: Treatment,
  languageOverride: string,
): Promise<void> => {
  if (!hasService('messenger')) return;
  const session = currentSession();
  const answer = await getIntercomJWT();
  if (session !== currentSession()) return;
  const token = isErrorRecord(answer) ? undefined : answer?.data.token;
  if (!token) {
    Logger.error(new Error('Intercom JWT fetch failed'));
    return;
  }
  messenger.login({ email: user.email ?? '', userId: user.id ?? '' }, token);
  messenger.updateUser(attributesOf(user, treatment, languageOverride));
  if (unsaid?.session === session) messenger.updateUser(unsaid.attributes);
  unsaid = undefined;
  if (!AppConfig.IS_ANDROID && !AppConfig.IS_IOS) return;
  // Android hands on a renewed one itself, also while the app is closed.
  if (AppConfig.IS_IOS)
    tokenListener ??= onNewPushToken((given) => isSignedIn() && messenger.setPushToken(given));
  const pushToken = await readPushToken();
  if (pushToken && session === currentSession()) messenger.setPushToken(pushToken);
};
