import { translations } from '@/localization/translations';

import { untilSo, withinTime } from '../../device/timeLimit';
import { showSystemAlert } from '../../modals/systemAlert';
import { createState } from '../../shared/createState';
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

/** Another try helps nobody whom the chat does not know yet. */
const showNotOpenYet = () =>
  showSystemAlert({
    title: translations.chat_not_open,
    message: translations.chat_not_open_content,
    buttons: [{ text: translations.ok }],
  });

/**
 * Opens the provider's chat as soon as the user is signed in to it. If that takes too long, an alert says so. After
 * the alert, or once the user has gone back, the chat no longer opens.
 */
export const openOnce = async (
  { isSigningIn }: Opener,
  isSignedIn: () => boolean,
  show: (isWanted: () => boolean) => Promise<boolean>,
) => {
  if (isAwaited.get()) return;
  isOpen.set(true);
  isAwaited.set(true);
  let isWanted = true;
  let stop = () => {};
  const isLeft = new Promise<boolean>((resolve) => {
    stop = isOpen.listen(() => resolve(true));
  });
  const isShown = withinTime(LONGEST_WAIT, async () => {
    await untilSo(LONGEST_WAIT, () => isSignedIn() || !isSigningIn || !isWanted);
    return show(() => isWanted);
  }).catch(() => false);
  const isSettled = await Promise.race([isShown, isLeft]);
  isWanted = false;
  stop();
  isAwaited.set(false);
  if (isSettled) return;
  isOpen.set(false);
  if (isSigningIn || isSignedIn()) showNotOpened();
  else showNotOpenYet();
};
