import { AppState, NativeEventEmitter, NativeModules, Platform } from 'react-native';

import { showNotOpened } from '../shared/showNotOpened';
import { isOpen, unreadCount } from './messengerState';
import type { MessengerKeys, MessengerUser, UserAttributes } from './messengerState';

let readKeys: () => MessengerKeys;

const start = async () => {
  const { default: sdk, IntercomEvents } = await import('@intercom/intercom-react-native');
  const { workspace, phoneKey } = readKeys();
  // The native half refuses whatever is asked of it before this.
  await sdk.initialize(phoneKey, workspace);

  sdk.bootstrapEventListeners();
  const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter);
  events.addListener(IntercomEvents.IntercomUnreadCountDidChange, () => ask(countUnread));
  // On Android the chat is an activity of its own: when it closes, the app comes back to the front.
  if (Platform.OS === 'android')
    AppState.addEventListener('change', (state) => state === 'active' && isOpen.set(false));
  else events.addListener(IntercomEvents.IntercomWindowDidHide, () => isOpen.set(false));
  return sdk;
};

type Sdk = Awaited<ReturnType<typeof start>>;
let starting: Promise<Sdk> | undefined;
const started = () => (starting ??= start());

/** The next start of the app signs in anew, and tells again what has failed. */
const ask = (question: (sdk: Sdk) => Promise<unknown>) =>
  void started()
    .then(question)
    .catch(() => {});

const countUnread = async (sdk: Sdk) => unreadCount.set(await sdk.getUnreadConversationCount());

/** The chat's own SDK. It starts when somebody signs in, and a phone that has none goes on without. */
export const provider = {
  setup: (keys: () => MessengerKeys) => {
    readKeys = keys;
  },
  setUserToken: async (token: string) => {
    await (await started()).setUserJwt(token);
  },
  login: (user: MessengerUser) =>
    ask(async (sdk) => {
      await sdk.loginUserWithUserAttributes(user);
      await countUnread(sdk);
    }),
  updateUser: (attributes: UserAttributes) => ask((sdk) => sdk.updateUser(attributes)),
  open: async () => {
    isOpen.set(true);
    const isShown = await started()
      .then(async (sdk) => (await sdk.isUserLoggedIn()) && sdk.present())
      .catch(() => false);
    if (isShown) return;
    isOpen.set(false);
    showNotOpened();
  },
  logout: async () => {
    isOpen.set(false);
    unreadCount.set(0);
    // It remembers its user from one start of the app to the next.
    await (await started()).logout();
  },
  refresh: () => {
    if (starting) ask(countUnread);
  },
  setPushToken: (token: string) => ask((sdk) => sdk.sendTokenToIntercom(token)),
};
