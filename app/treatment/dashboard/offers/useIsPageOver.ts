import { IntercomService } from '@/core/chat/IntercomService';
import { useAppSelector } from '@/core/store/hooks';

/** Whether people have the chat or a page of the website before them, over whatever screen. */
export const useIsPageOver = () => {
  const isChatOpen = IntercomService.useIsOpen();
  const isWebPageOpen = useAppSelector(({ auth }) =>
    [auth.shop_webview, auth.blog_webview, auth.skyTrail_webview].some((page) => page?.visible),
  );
  return isChatOpen || isWebPageOpen;
};
