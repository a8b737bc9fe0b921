import { conversation, refresh, signIn, signOut, tellUser } from './conversation';
import { isOpen } from './messengerState';
import type { MessengerKeys, Opener, UserAttributes } from './messengerState';

/** The chat of the development back-end, which `ConversationPage` draws. */
export const standIn = {
  /** It is there without any keys. */
  start: (_keys: MessengerKeys) => {},
  /** The token, issued by the app's back-end, proves who signs in. */
  login: signIn,
  /** Whether the app has signed somebody in. */
  isSignedIn: () => conversation.get().state !== 'signedOut',
  updateUser: (attributes: UserAttributes) => {
    void tellUser(attributes);
  },
  open: (_opener: Opener) => {
    isOpen.set(true);
    void refresh();
  },
  logout: signOut,
  /** Fetches what a push message announced. */
  refresh: () => {
    void refresh();
  },
  setPushToken: (token: string) => {
    void tellUser({ pushToken: token });
  },
  /** Whether it is for the app to follow the tap on a push message with these fields, which is the chat's. */
  isOwnPush: async (_fields: object) => false,
};

export type Messenger = typeof standIn;
