import { untilSo, withinTime } from '../../device/timeLimit';
import { createState } from '../shared/createState';
import { showNotOpened } from '../shared/showNotOpened';

export type MessengerUser = { email: string; userId: string };
export type UserAttributes = Readonly<Record<string, unknown>>;

/** Who wants to chat, and whether the app's start signs them in. */
export type Opener = { userId?: string; isSigningIn: boolean };

/** What the provider knows the app by. Phones have a key of their own, and their projects the region. */
export type MessengerKeys = { workspace: string; phoneKey: string; region: string };

export const unreadCount = createState(0);
/** From the moment at which it is asked for, though its page may take a while. */
export const isOpen = createState(false);
/** It is open, and nothing is to be seen of it yet. */
export const isAwaited = createState(false);

const LONGEST_WAIT = 10_000;

/** Waits for the chat, for as long as anybody wants it. */
export const whileOpen = (isSo: () => boolean) =>
  untilSo(LONGEST_WAIT, () => isSo() || !isOpen.get());

/**
 * Opens the provider's chat once it is ready, which a press can come before. What takes long is told, and then does
 * not open any more: people are somewhere else by then.
 */
export const openOnce = async (isReady: () => boolean, show: () => Promise<boolean>) => {
  if (isAwaited.get()) return;
  isOpen.set(true);
  isAwaited.set(true);
  const isShown = await withinTime(LONGEST_WAIT, async () => {
    await whileOpen(isReady);
    return isOpen.get() && show();
  }).catch(() => false);
  isAwaited.set(false);
  if (isShown || !isOpen.get()) return;
  isOpen.set(false);
  showNotOpened();
};
