import { store } from '@/core/store/store';
import { externalUrlGenerator } from '@/core/website/externalUrls';
import type { WebViewType } from '@/core/website/externalUrls';

import { setBlogWebView } from './commonActions';

/** Shows a page of the website over the app, in the language and for the country of the moment. */
export const openWebsitePage = async (kind: WebViewType): Promise<void> => {
  const url = await externalUrlGenerator(kind);
  await store.dispatch(setBlogWebView({ url, toWebsite: kind, visible: true }));
};
