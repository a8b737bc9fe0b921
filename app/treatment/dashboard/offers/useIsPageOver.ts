import { IntercomService } from '@/core/chat/IntercomService';
import { useIsWebPageOpen } from '@/core/website/useIsWebPageOpen';

/** Whether people have the chat or a page of the website before them, over whatever screen. */
export const useIsPageOver = () => {
  const isChatOpen = IntercomService.useIsOpen();
  const isWebPageOpen = useIsWebPageOpen();
  return isChatOpen || isWebPageOpen;
};
