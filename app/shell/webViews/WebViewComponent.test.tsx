import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { beginSession } from '@/core/requests/session/session';
import type { WebPageProps } from '@/platform/webPages/WebPage';

import { WebViewComponent } from './WebViewComponent';

const mockPage: { props?: WebPageProps } = {};
jest.mock('@/platform/webPages/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage.props = props;
    return null;
  },
}));

const mockSetCookie = jest.fn();
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { set: mockSetCookie },
}));

const waits = () => screen.queryByText('Loading...') !== null;
const load = (...steps: ('onLoadStart' | 'onLoadEnd')[]) =>
  act(() => steps.forEach((step) => mockPage.props?.[step]?.()));

test('people can go back while a page loads, and any end of a load shows the page', () => {
  const goBack = jest.fn();
  render(
    <WebViewComponent url="https://dorvik.example" toWebsite="blog" backButtonHandler={goBack} />,
  );
  expect(waits()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalled();

  load('onLoadEnd');
  expect(waits()).toBe(false);
  load('onLoadStart');
  expect(waits()).toBe(true);
  load('onLoadEnd');
  expect(waits()).toBe(false);
});

test('a link that opens another app leaves its page to whoever comes back', () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const leave = () => act(() => follow.mock.lastCall?.[1]('background'));
  render(<WebViewComponent url="https://dorvik.example" />);
  load('onLoadStart');
  leave();
  expect(waits()).toBe(true);
  load('onLoadEnd', 'onLoadStart');
  expect(waits()).toBe(true);
  leave();
  expect(waits()).toBe(false);
});

test.each([
  ['obt', true],
  ['skytrail', true],
  ['blog', false],
])('a page of the kind "%s" may ask for the camera: %s', (toWebsite, usesCamera) => {
  render(<WebViewComponent url="https://dorvik.example" toWebsite={toWebsite} />);
  expect(mockPage.props).toMatchObject({ usesCamera });
});

test('the treatment pages are waited for once', () => {
  render(<WebViewComponent url="https://dorvik.example" toWebsite="skytrail" />);
  load('onLoadStart');
  expect(waits()).toBe(true);
  load('onLoadEnd', 'onLoadStart');
  expect(waits()).toBe(false);
});

test.each(['written', 'refused'])('a signed-in page loads once its cookie is %s', async (end) => {
  await beginSession({ idToken: 'token-1', refreshToken: 'r' });
  mockPage.props = undefined;
  let answer = () => {};
  mockSetCookie.mockReset().mockReturnValue(
    new Promise((resolve, reject) => {
      answer = () => (end === 'written' ? resolve(true) : reject(new Error(end)));
    }),
  );
  render(<WebViewComponent authenticated url="https://dorvik.example" />);
  await waitFor(() => expect(mockSetCookie).toHaveBeenCalled());
  expect(mockSetCookie.mock.lastCall[2]).toEqual({ iosCookieStore: 'foundation' });
  expect(mockPage.props).toBeUndefined();
  expect(waits()).toBe(true);

  await act(async () => answer());
  expect(mockPage.props).toMatchObject({ url: 'https://dorvik.example', sharedCookies: true });
});
