import { UnreadDot } from '@/components/buttons/UnreadDot';
import { IntercomService } from '@/core/chat/IntercomService';
import { openChat } from '@/core/chat/openChat';
import { useUnreadChatCount } from '@/core/chat/useUnreadChatCount';
import { store } from '@/core/store/store';

// Apart from the header, so that a start does not wait for the messenger's code.

export const UnreadChatDot = () => <UnreadDot count={useUnreadChatCount()} />;

export const openChatFromHome = () => {
  const { email } = store.getState().auth.user;
  IntercomService.updateUser({ email, customAttributes: { retainer_flow: false } });
  return openChat();
};
