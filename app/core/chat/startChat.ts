import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { isSignedIn } from '@/core/requests/session/session';
import { messenger } from '@/platform/outside/messenger/messenger';

export const startChat = () => {
  // It remembers its user, also where the app was closed before it heard of the sign-out.
  if (!isSignedIn()) messenger.logout();
  const phoneKey = AppConfig.IS_ANDROID ? 'INTERCOM_KEY_ANDROID' : 'INTERCOM_KEY_IOS';
  messenger.start({
    workspace: aesDecryption(buildSetting('INTERCOM_ID')),
    phoneKey: aesDecryption(buildSetting(phoneKey)),
    region: buildSetting('INTERCOM_REGION'),
  });
};
