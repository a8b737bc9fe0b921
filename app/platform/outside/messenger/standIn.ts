import { language, refresh, signIn, signOut, tellUser } from './conversation';
import { isOpen } from './messengerState';
import type { MessengerUser, UserAttributes } from './messengerState';

let identityToken = '';

/** The chat of the development back-end, which `ConversationPage` draws. */
export const standIn = {
  setUserToken: async (token: string) => {
    identityToken = token;
  },
  login: (user: MessengerUser) => signIn(user, identityToken),
  updateUser: (attributes: UserAttributes) => {
    if (typeof attributes.languageOverride === 'string') language.set(attributes.languageOverride);
    void tellUser(attributes);
  },
  open: () => {
    isOpen.set(true);
    void refresh();
  },
  logout: async () => {
    identityToken = '';
    signOut();
  },
  refresh: () => {
    void refresh();
  },
  setPushToken: (token: string) => {
    void tellUser({ pushToken: token });
  },
};

export type Messenger = typeof standIn;
