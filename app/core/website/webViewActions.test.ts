import { store } from '@/core/store/store';

import { setBlogWebView } from './webViewActions';

test('a page that crashes hardware drawing leaves it to the next one', async () => {
  await store.dispatch(
    setBlogWebView({ url: 'https://dorvik.example', androidLayerType: 'software' }),
  );
  await store.dispatch(setBlogWebView({ visible: false }));
  expect(store.getState().auth.blog_webview.androidLayerType).toBe('software');
  await store.dispatch(setBlogWebView({ url: 'https://dorvik.example/assessment', visible: true }));
  expect(store.getState().auth.blog_webview.androidLayerType).toBeUndefined();
});

test('hiding a page keeps its address', async () => {
  await store.dispatch(setBlogWebView({ url: 'https://dorvik.example/blog', visible: true }));
  await store.dispatch(setBlogWebView({ visible: false }));
  expect(store.getState().auth.blog_webview).toEqual({
    url: 'https://dorvik.example/blog',
    visible: false,
  });
});
