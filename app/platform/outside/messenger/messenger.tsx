import { useCode } from '../../device/useCode';
import { showNotOpened } from '../shared/showNotOpened';
import { usesSdk } from '../services';
import { isOpen, unreadCount } from './messengerState';
import type { MessengerUser, UserAttributes } from './messengerState';
import { provider } from './provider';
import { standIn } from './standIn';
import type { Messenger } from './standIn';

const service: Messenger = usesSdk('messenger') ? provider : standIn;

/** The chat with the care team. */
export const messenger = {
  setup: provider.setup,
  /** The token, issued by the app's back-end, that proves who signs in. */
  setUserToken: (token: string) => service.setUserToken(token),
  login: (user: MessengerUser) => service.login(user),
  updateUser: (attributes: UserAttributes) => service.updateUser(attributes),
  open: () => service.open(),
  /** From the moment at which it is asked for, though its page may take a while. */
  useIsOpen: isOpen.use,
  isOpen: isOpen.get,
  logout: () => service.logout(),
  getUnreadCount: async () => unreadCount.get(),
  onUnreadCount: (listener: (change: { count: number }) => void) =>
    unreadCount.listen(() => listener({ count: unreadCount.get() })),
  /** Fetches what a push message announced. */
  handlePushMessage: () => service.refresh(),
  setPushToken: (token: string) => service.setPushToken(token),
};

const loadPage = () => import('./ConversationPage');

/** Draws the stand-in's chat over the app while it is open. The provider's own draws itself. */
export const MessengerHost = () => {
  const code = useCode(loadPage, isOpen.use() && !usesSdk('messenger'), () => {
    isOpen.set(false);
    showNotOpened();
  });
  return code ? <code.default /> : null;
};
