import { AppState, NativeEventEmitter, NativeModules, Platform } from 'react-native';

import { inTurn } from '../shared/inTurn';
import { isRecord } from '../../shared/records';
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
      if (isRecord(change)) unreadCount.set(Number(change.count));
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

type Person = MessengerUser & { token: string };

/** Whoever the app has signed in, also while the SDK is still busy with that or with the person before. */
let person: Person | undefined;
const isSignedIn = () => person !== undefined;

const { start, ask, tell } = inTurn(load);

const countUnread = async (sdk: Sdk) => unreadCount.set(await sdk.getUnreadConversationCount());

/** It keeps its user from one start of the app to the next. */
const isUsedBy = async (sdk: Sdk, userId?: string) =>
  userId !== undefined && (await sdk.fetchLoggedInUserAttributes()).userId === userId;

const signIn = async (sdk: Sdk, { token, ...user }: Person) => {
  // It takes nobody before the last one has left.
  if (!(await isUsedBy(sdk, user.userId))) await sdk.logout();
  await sdk.setUserJwt(token);
  await sdk.loginUserWithUserAttributes(user);
  // An answer may come so late that their sign-out has not waited for it.
  await (person ? countUnread(sdk) : sdk.logout());
};

/**
 * Says something of the person, unless they have left by then. The next start says again what has failed. Where the app
 * has signed in nobody, the SDK may still remember somebody else.
 */
const tellOfPerson = (say: (sdk: Sdk) => Promise<unknown>) => {
  const mine = person;
  if (!mine) return;
  tell((sdk) => {
    // A sign-out does not wait for the answer.
    if (mine === person) void say(sdk).catch(() => {});
  });
};

/** The chat's own SDK. */
export const provider: Messenger = {
  start: (keys) => {
    start(keys);
    tell(countUnread);
  },
  login: (user, token) => {
    const mine = { ...user, token };
    person = mine;
    tell((sdk) => person === mine && signIn(sdk, mine));
  },
  isSignedIn,
  updateUser: (attributes) => tellOfPerson((sdk) => sdk.updateUser(attributes)),
  open: (opener) =>
    void openOnce(opener, isSignedIn, async (isWanted) => {
      const sdk = await ask(async (chat) => {
        const isIn = () => isUsedBy(chat, opener.userId);
        // It may have refused them before, or not have started.
        if (!(await isIn()) && person) await signIn(chat, person);
        return (await isIn()) ? chat : undefined;
      }).catch(() => {
        // Their token may be too old: the next press asks for another.
        if (person?.userId === opener.userId) person = undefined;
      });
      return isWanted() && sdk !== undefined && sdk.present();
    }),
  logout: () => {
    person = undefined;
    isOpen.set(false);
    unreadCount.set(0);
    tell(async (sdk) => {
      await sdk.logout();
      // Until now it may have told of theirs.
      unreadCount.set(0);
    });
  },
  refresh: () => tell(countUnread),
  setPushToken: (token) => tellOfPerson((sdk) => sdk.sendTokenToIntercom(token)),
  /** An iPhone's SDK misses the tap that starts the app. Android's shows its messages itself, and follows them. */
  isOwnPush: async (fields) => (await NativeModules.ChatPushes?.isOwn(fields)) === true,
};
