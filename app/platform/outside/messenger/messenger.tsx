import { useCode } from '../../device/useCode';
import { isOpen, language, refresh, signIn, signOut, tellUser, unreadCount } from './conversation';
import type { MessengerUser, UserAttributes } from './conversation';
import { showNotOpened } from '../shared/showNotOpened';

let identityToken = '';

/** The chat with the care team. */
export const messenger = {
  /** The token, issued by the app's back-end, that proves who signs in. */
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
  /** From the moment at which it is asked for, though its page may take a while. */
  useIsOpen: isOpen.use,
  isOpen: isOpen.get,
  logout: () => {
    identityToken = '';
    signOut();
  },
  getUnreadCount: async () => unreadCount.get(),
  onUnreadCount: (listener: (change: { count: number }) => void) =>
    unreadCount.listen(() => listener({ count: unreadCount.get() })),
  /** Fetches what a push message announced. */
  handlePushMessage: () => void refresh(),
  setPushToken: (token: string) => void tellUser({ pushToken: token }),
};

const loadPage = () => import('./ConversationPage');

/** Draws the chat over the app while it is open. */
export const MessengerHost = () => {
  const code = useCode(loadPage, isOpen.use(), () => {
    isOpen.set(false);
    showNotOpened();
  });
  return code ? <code.default /> : null;
};
