import { marketOf } from '@/core/constants/markets';
import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { getIntercomJWT } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { currentSession, isSignedIn } from '@/core/requests/session/session';
import { store } from '@/core/store/store';
import { hasCareTeam } from '@/core/treatment/rights';
import { DORVIK_LINE_LINK } from '@/core/website/externalUrls';
import { getPushToken, onNewPushToken } from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';
import { hasService } from '@/platform/outside/services';
import { canOpenLink, openLink } from '@/platform/sharing/sharing';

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

const openLineAccount = async () => {
  try {
    if (await canOpenLink(DORVIK_LINE_LINK)) return await openLink(DORVIK_LINE_LINK);
  } catch {
    // Asking fails where opening would.
  }
  Logger.error(new Error('Cannot open LINE URL'));
};

let tokenListener: (() => void) | undefined;

/** The chat with the care team. */
export const IntercomService = {
  /** Without a token from the back-end nobody is signed in; the next start tries again. */
  registerIdentifiedUser: async (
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
    if (!AppConfig.IS_ANDROID && !AppConfig.IS_IOS) return;
    // Android hands on a renewed one itself, also while the app is closed.
    if (AppConfig.IS_IOS)
      tokenListener ??= onNewPushToken((given) => isSignedIn() && messenger.setPushToken(given));
    const pushToken = await readPushToken();
    if (pushToken && session === currentSession()) messenger.setPushToken(pushToken);
  },

  updateUser: (attributes: Readonly<Record<string, unknown>>) => messenger.updateUser(attributes),

  /** People in Japan chat with the care team in LINE. Where there is no chat, they can write an e-mail. */
  displayMessenger: () => {
    const { user, treatment } = store.getState().auth;
    if (marketOf(user.countryId).careChat === 'line') void openLineAccount();
    else if (hasService('messenger'))
      messenger.open({ userId: user.id, isSigningIn: hasCareTeam(treatment) });
    else navigateTo('ContactUs');
  },

  useIsOpen: messenger.useIsOpen,

  userLogout: () => messenger.logout(),

  notificationCountListenerAdd: (listener: (change: { count: number }) => void) => ({
    remove: messenger.onUnreadCount(listener),
  }),

  getUnreadConversationCount: (): Promise<number> => messenger.getUnreadCount(),

  handlePushMessage: () => messenger.refresh(),
};
