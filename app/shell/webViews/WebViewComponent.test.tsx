import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { WebPageProps } from '@/platform/webPages/WebPage';

import { WebViewComponent } from './WebViewComponent';

const mockPage: { props?: WebPageProps } = {};
jest.mock('@/platform/webPages/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage.props = props;
    return null;
  },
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

test('the treatment pages are waited for once', () => {
  render(<WebViewComponent url="https://dorvik.example" toWebsite="skytrail" />);
  load('onLoadStart');
  expect(waits()).toBe(true);
  load('onLoadEnd', 'onLoadStart');
  expect(waits()).toBe(false);
});
