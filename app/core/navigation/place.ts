import { store } from '@/core/store/store';
import { messenger } from '@/platform/outside/messenger/messenger';

import { navigator } from './navigationService';

const currentKey = () => navigator?.getCurrentRoute()?.key;

/** What somebody reads over all the screens. */
const currentCover = () => {
  const { skyTrail_webview, blog_webview, shop_webview } = store.getState().auth;
  const covers = {
    chat: messenger.isOpen(),
    skyTrail: skyTrail_webview.visible,
    blog: blog_webview.visible,
    shop: shop_webview.visible,
  };
  return Object.entries(covers).find(([, isShown]) => isShown)?.[0];
};

/**
 * Notes the screen in front, and gives a way to ask later whether it still is: what a tap there was to
 * open has lapsed once the person has gone on, gone back or covered it.
 */
export const notePlace = () => {
  const key = currentKey();
  const coverBefore = currentCover();
  return () => {
    const cover = currentCover();
    return key === currentKey() && (cover === undefined || cover === coverBefore);
  };
};
