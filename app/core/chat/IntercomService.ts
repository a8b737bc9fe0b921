import { marketOf } from '@/core/constants/markets';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { hasCareTeam } from '@/core/treatment/rights';
import { DORVIK_LINE_LINK } from '@/core/website/externalUrls';
import { messenger } from '@/platform/outside/messenger/messenger';
import { hasService } from '@/platform/outside/services';
import { canOpenLink, openLink } from '@/platform/sharing/sharing';

import { connectMessenger } from './connectMessenger';
import { registerIdentifiedUser, updateUser } from './registerIdentifiedUser';

const openLineAccount = async () => {
  try {
    if (await canOpenLink(DORVIK_LINE_LINK)) return await openLink(DORVIK_LINE_LINK);
  } catch {
    // Asking fails where opening would.
  }
  Logger.error(new Error('Cannot open LINE URL'));
};

/** The chat with the care team. */
export const IntercomService = {
  registerIdentifiedUser,

  updateUser,

  /** People in Japan chat with the care team in LINE. Where there is no chat, they can write an e-mail. */
  displayMessenger: () => {
    const { user, treatment } = store.getState().auth;
    if (marketOf(user.countryId).careChat === 'line') void openLineAccount();
    else if (hasService('messenger')) {
      const isSigningIn = hasCareTeam(treatment);
      // The sign-in at the start may have failed, or their care team is new.
      if (treatment && isSigningIn && !messenger.isSignedIn())
        void connectMessenger(user, treatment);
      messenger.open({ userId: user.id, isSigningIn });
    } else navigateTo('ContactUs');
  },

  useIsOpen: messenger.useIsOpen,

  userLogout: () => messenger.logout(),

  notificationCountListenerAdd: (listener: (change: { count: number }) => void) => ({
    remove: messenger.onUnreadCount(listener),
  }),

  getUnreadConversationCount: (): Promise<number> => messenger.getUnreadCount(),

  handlePushMessage: () => messenger.refresh(),
};
