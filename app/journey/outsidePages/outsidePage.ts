import { useEffect, useRef } from 'react';

import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { WEBVIEW_INJECTED_JAVASCRIPT } from '@/core/website/pageScripts';
import { setShopWebView } from '@/core/website/webViewActions';

export const showOutsidePage = (url: string) =>
  store.dispatch(
    setShopWebView({ url, visible: true, injectedJavaScript: WEBVIEW_INJECTED_JAVASCRIPT }),
  );

export const showBlog = () => openWebsitePage(WEBVIEW_TYPES.Blog);

/**
 * What people do on an outside page changes their lead, so its closing leads to the lead router.
 * Gives the function to call as such a page opens.
 */
export const useReturnToRouter = () => {
  const isWebviewVisible = useAppSelector(({ auth }) => auth.shop_webview?.visible ?? false);
  const webviewOpenedHere = useRef<{ source?: string }>(undefined);
  useEffect(() => {
    const params = webviewOpenedHere.current;
    if (isWebviewVisible || !params) return;
    webviewOpenedHere.current = undefined;
    navigateTo('AlignerAcquisition', params);
  }, [isWebviewVisible]);

  return (source?: string) => {
    webviewOpenedHere.current = { source };
  };
};
