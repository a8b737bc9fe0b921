import { store } from '@/core/store/store';

import { setBlogWebView } from './webViewActions';

test('hiding a page keeps its address', async () => {
  await store.dispatch(setBlogWebView({ url: 'https://dorvik.example/blog', visible: true }));
  await store.dispatch(setBlogWebView({ visible: false }));
  expect(store.getState().auth.blog_webview).toEqual({
    url: 'https://dorvik.example/blog',
    visible: false,
  });
});
