import type * as Messenger from '@intercom/messenger-js-sdk';

import { REQUEST_TIME_LIMIT, untilSo } from '../../device/timeLimit';
import { isRecord } from '../shared/records';
import { showNotOpened } from '../shared/showNotOpened';
import { isOpen, unreadCount } from './messengerState';
import type { MessengerKeys, MessengerUser, UserAttributes } from './messengerState';

type Sdk = typeof Messenger;

const regions: Record<string, 'eu' | 'ap'> = { EU: 'eu', AU: 'ap' };

let readKeys: () => MessengerKeys;
let identityToken = '';
let isShown = false;
let session: Promise<Sdk> | undefined;

const show = (isNowShown: boolean) => {
  isShown = isNowShown;
  isOpen.set(isNowShown);
};

const signIn = async ({ email, userId }: MessengerUser, token: string) => {
  const sdk = await import('@intercom/messenger-js-sdk');
  const { workspace, region } = readKeys();
  const settings = {
    app_id: workspace,
    email,
    user_id: userId,
    intercom_user_jwt: token,
    hide_default_launcher: true,
  };
  // The first sign-in brings the provider's script into the page, the next ones find it there.
  if (window.Intercom) sdk.boot({ ...settings, api_base: window.intercomSettings?.api_base });
  else sdk.Intercom({ ...settings, region: regions[region] });
  sdk.onUnreadCountChange(unreadCount.set);
  sdk.onShow(() => show(true));
  sdk.onHide(() => show(false));
  return sdk;
};

/** The names that attributes have in browsers, where those of our own stand among the others. */
const inBrowser = ({ name, phone, languageOverride, customAttributes }: UserAttributes) => {
  const own = isRecord(customAttributes) ? customAttributes : {};
  const all = { name, phone, language_override: languageOverride, ...own };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined));
};

const ask = (question: (sdk: Sdk) => void) => void session?.then(question).catch(() => {});

/** The chat that the provider's script draws over the page. */
export const provider = {
  setup: (keys: () => MessengerKeys) => {
    readKeys = keys;
  },
  setUserToken: async (token: string) => {
    identityToken = token;
  },
  login: (user: MessengerUser) => {
    session = signIn(user, identityToken);
  },
  updateUser: (attributes: UserAttributes) => ask((sdk) => sdk.update(inBrowser(attributes))),
  open: async () => {
    isOpen.set(true);
    ask((sdk) => sdk.show());
    try {
      await untilSo(session ? REQUEST_TIME_LIMIT : 0, () => isShown);
    } catch {
      show(false);
      showNotOpened();
    }
  },
  logout: async () => {
    ask((sdk) => sdk.shutdown());
    session = undefined;
    identityToken = '';
    show(false);
    unreadCount.set(0);
  },
  refresh: () => ask((sdk) => sdk.update({})),
  setPushToken: () => {},
};
