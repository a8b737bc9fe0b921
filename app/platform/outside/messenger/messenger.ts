import { usesSdk } from '../services';
import { isOpen, unreadCount } from './messengerState';
import { provider } from './provider';
import { standIn } from './standIn';
import type { Messenger } from './standIn';

const service: Messenger = usesSdk('messenger') ? provider : standIn;

/** The chat with the care team. */
export const messenger = {
  ...service,
  isOpen: isOpen.get,
  useIsOpen: isOpen.use,
  getUnreadCount: async () => unreadCount.get(),
  onUnreadCount: (listener: (change: { count: number }) => void) =>
    unreadCount.listen(() => listener({ count: unreadCount.get() })),
};
