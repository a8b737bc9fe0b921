import { store } from '@/core/store/store';

import { externalUrlGenerator } from './externalUrls';
import type { WebViewType } from './externalUrls';
import { setBlogWebView } from './webViewActions';

/** Shows a page of the website over the app, in the language and for the country of the moment. */
export const openWebsitePage = async (kind: WebViewType): Promise<void> => {
  const url = await externalUrlGenerator(kind);
  await store.dispatch(setBlogWebView({ url, toWebsite: kind, visible: true }));
};
