import { AppState, NativeEventEmitter, NativeModules, Platform } from 'react-native';

import { inTurn } from '../shared/inTurn';
import { isRecord } from '../shared/records';
import { isAwaited, isOpen, openOnce, unreadCount } from './messengerState';
import type { MessengerKeys, MessengerUser } from './messengerState';
import type { Messenger } from './standIn';

/** Where the package does not name it. */
const UNREAD_COUNT_EVENT = 'IntercomUnreadConversationCountDidChangeNotification';

const load = async ({ workspace, phoneKey }: MessengerKeys) => {
  const { default: sdk, IntercomEvents } = await import('@intercom/intercom-react-native');
  // The native half refuses whatever is asked of it before this.
  await sdk.initialize(phoneKey, workspace);

  sdk.bootstrapEventListeners();
  const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter);
  events.addListener(
    IntercomEvents.IntercomUnreadCountDidChange ?? UNREAD_COUNT_EVENT,
    (change: unknown) => {
      if (chat && isRecord(change)) unreadCount.set(Number(change.count));
    },
  );
  // On Android the chat is an activity of its own: when it closes, the app comes back to the front.
  if (Platform.OS === 'android')
    AppState.addEventListener('change', (state) => {
      if (state === 'active' && !isAwaited.get()) isOpen.set(false);
    });
  else events.addListener(IntercomEvents.IntercomWindowDidHide, () => isOpen.set(false));
  return sdk;
};

type Sdk = Awaited<ReturnType<typeof load>>;

/** Whoever is signed in to the app, also while the SDK is still busy with that or with the person before. */
let person: MessengerUser | undefined;
/** The SDK, once it is theirs. */
let chat: Sdk | undefined;

const { start, tell } = inTurn(load);

const countUnread = async () => {
  const mine = person;
  const count = await chat?.getUnreadConversationCount();
  if (count !== undefined && mine === person) unreadCount.set(count);
};

/** Says something of the person, unless they have left by then. The next start says again what has failed. */
const tellOfPerson = (say: (sdk: Sdk) => Promise<unknown>) => {
  const mine = person;
  tell((sdk) => {
    // A sign-out does not wait for the answer.
    if (mine && mine === person) void say(sdk).catch(() => {});
  });
};

/** The chat's own SDK. */
export const provider: Messenger = {
  start,
  login: (user, token) => {
    person = user;
    chat = undefined;
    tell(async (sdk) => {
      if (person !== user) return;
      // It keeps its user from one start to the next, and takes no other before that one has left.
      const { userId } = await sdk.fetchLoggedInUserAttributes();
      if (userId !== user.userId) await sdk.logout();
      await sdk.setUserJwt(token);
      // Refused, it leaves the same person signed in as before, or nobody.
      await sdk.loginUserWithUserAttributes(user).catch(() => {});
      if (person !== user) return;
      chat = sdk;
      await countUnread();
    });
  },
  updateUser: (attributes) => tellOfPerson((sdk) => sdk.updateUser(attributes)),
  open: () =>
    void openOnce(
      () => chat !== undefined,
      async () => {
        const sdk = chat;
        return sdk !== undefined && (await sdk.isUserLoggedIn()) && sdk.present();
      },
    ),
  logout: () => {
    person = undefined;
    chat = undefined;
    isOpen.set(false);
    unreadCount.set(0);
    tell((sdk) => sdk.logout());
  },
  refresh: () => void countUnread().catch(() => {}),
  setPushToken: (token) => tellOfPerson((sdk) => sdk.sendTokenToIntercom(token)),
  /** An iPhone's SDK misses the tap that starts the app. Android's shows its messages itself, and follows them. */
  isOwnPush: async (fields) => (await NativeModules.ChatPushes?.isOwn(fields)) === true,
};
