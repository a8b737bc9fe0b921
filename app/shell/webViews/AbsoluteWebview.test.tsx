import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { setBlogWebView } from '@/core/website/webViewActions';
import { ModalHost } from '@/platform/modals/ModalHost';

import { AbsoluteWebview } from './AbsoluteWebview';

jest.mock('./pageRotation');
jest.mock('@/platform/webPages/WebPage', () => ({ WebPage: 'WebPage' }));

const url = 'https://dorvik.example/blog';
const set = (page: Parameters<typeof setBlogWebView>[0]) =>
  act(async () => void (await store.dispatch(setBlogWebView(page))));
const pages = () => screen.UNSAFE_root.findAllByProps({ url, sharedCookies: false });

test('a hidden page is out of reach, yet stays displayed for the phone until it is closed', async () => {
  render(
    <Provider store={store}>
      <ModalHost>
        <AbsoluteWebview />
      </ModalHost>
    </Provider>,
  );
  await set({ visible: true, url });
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
  const [page] = pages();

  await set({ visible: false });
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(pages()[0]).toBe(page);
  const around = [];
  for (let view = page?.parent; view; view = view.parent)
    around.push(StyleSheet.flatten(view.props.style));
  expect(around).toContainEqual(expect.objectContaining({ opacity: 0 }));
  expect(around).not.toContainEqual(expect.objectContaining({ display: 'none' }));

  await set({ url: false });
  expect(pages()).toHaveLength(0);
});
