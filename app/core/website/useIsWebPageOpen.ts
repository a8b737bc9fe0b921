import { useAppSelector } from '@/core/store/hooks';

/** Whether a page of the website lies over the screens. */
export const useIsWebPageOpen = () =>
  useAppSelector(({ auth }) =>
    [auth.shop_webview, auth.blog_webview, auth.skyTrail_webview].some(({ visible }) => visible),
  );
