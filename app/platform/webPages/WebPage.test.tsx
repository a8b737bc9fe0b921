import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Platform, Text } from 'react-native';
import NativeRNCWebViewModule from 'react-native-webview/lib/NativeRNCWebViewModule';

import { WebPage } from './WebPage';

const url = 'https://dorvik.example';
const nativePage = () => screen.getByLabelText('Page');
const tell = (event: string, nativeEvent: object) =>
  act(() => nativePage().props[event]({ nativeEvent }));

beforeEach(() => jest.replaceProperty(Platform, 'OS', 'android'));

test("Android's view gets a number to slow down by", () => {
  render(<WebPage url={url} accessibilityLabel="Page" />);
  expect(nativePage().props.decelerationRate).toEqual(expect.any(Number));
});

test.each([
  [false, 'deny'],
  [true, 'prompt'],
])('a page that uses the camera (%s): the phone is to %s', (usesCamera, answer) => {
  render(<WebPage url={url} accessibilityLabel="Page" usesCamera={usesCamera} />);
  expect(nativePage().props.mediaCapturePermissionGrantType).toBe(answer);
});

test("a link to a bank's app opens that, and leaves no token in the log", async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Not there'));
  const warn = jest.spyOn(console, 'warn');
  render(<WebPage url={url} accessibilityLabel="Page" />);
  const follow = (address: string) =>
    tell('onShouldStartLoadWithRequest', { url: address, lockIdentifier: 1 });
  follow('https://bank.example/check');
  follow('bank://check?token=1');
  await act(async () => {});
  expect(open.mock.calls).toEqual([['bank://check?token=1']]);
  const mayLoad = jest.mocked(NativeRNCWebViewModule.shouldStartLoadWithLockIdentifier).mock.calls;
  expect(mayLoad).toEqual([
    [true, 1],
    [false, 1],
  ]);
  expect(warn).not.toHaveBeenCalled();
});

test.each([
  [
    'line://msg/text/?Hi',
    'intent://msg/text/?Hi#Intent;scheme=line;package=jp.line;S.secret=1;end',
  ],
  ['bank:pay', 'intent:bank:pay#Intent;component=dorvik/.Inner;end'],
])("Android's link to %s opens that, else its web page", async (address, link) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset();
  open.mockImplementation(async (to) => {
    if (to === address && isMissing) throw new Error('Not there');
  });
  render(<WebPage url={url} accessibilityLabel="Page" />);
  const follow = async (to: string) => {
    open.mockClear();
    tell('onShouldStartLoadWithRequest', { url: to, lockIdentifier: 1 });
    await act(async () => {});
    return open.mock.calls.flat();
  };
  let isMissing = false;
  const withPage = (page: string) =>
    link.replace(/end$/, `S.browser_fallback_url=${encodeURIComponent(page)};end`);
  expect(await follow(withPage('https://bank.example/app?a=1;2'))).toEqual([address]);
  isMissing = true;
  expect(await follow(withPage('https://bank.example/app?a=1;2'))).toEqual([
    address,
    'https://bank.example/app?a=1;2',
  ]);
  expect(await follow(withPage('content://dorvik.files/secret'))).toEqual([address]);

  const appAlone = withPage('https://bank.example').replace(/^.*#/, 'intent:#');
  expect(await follow(appAlone.replace(/scheme=\w+;/, ''))).toEqual(['https://bank.example']);
});

test('a page that gives way to another app has loaded; one whose frame does goes on', () => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const onLoadEnd = jest.fn();
  render(<WebPage url={url} accessibilityLabel="Page" onLoadEnd={onLoadEnd} />);
  const lead = (isTopFrame: boolean) =>
    tell('onShouldStartLoadWithRequest', { url: 'bank://pay', lockIdentifier: 1, isTopFrame });
  lead(false);
  expect(onLoadEnd).not.toHaveBeenCalled();
  lead(true);
  expect(onLoadEnd).toHaveBeenCalled();
});

test("a page's script runs on an iPhone, also where nobody waits for messages", () => {
  render(<WebPage url={url} accessibilityLabel="Page" injectedScript="fit()" />);
  expect(nativePage().props).toMatchObject({
    injectedJavaScript: expect.stringContaining('fit()'),
    messagingEnabled: true,
  });
});

test('an address that a script sets is followed, and is no load to wait for', () => {
  const [onLoadStart, onNavigate] = [jest.fn(), jest.fn()];
  render(<WebPage url={url} accessibilityLabel="Page" {...{ onLoadStart, onNavigate }} />);
  tell('onLoadingStart', { url, loading: true });
  tell('onLoadingStart', { url: `${url}/cart`, loading: false });
  expect(onLoadStart).toHaveBeenCalledTimes(1);
  expect(onNavigate).toHaveBeenLastCalledWith({ url: `${url}/cart`, loading: false });
});

test("a page that does not load gives way to the app's own words", () => {
  const failure = <Text>Nothing came</Text>;
  render(<WebPage url={url} accessibilityLabel="Page" renderFailure={() => failure} />);
  tell('onLoadingFinish', { url });
  act(() =>
    nativePage().props.onLoadingError({
      nativeEvent: { url, code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' },
      persist: () => {},
      isDefaultPrevented: () => false,
    }),
  );
  expect(screen.getAllByText(/./)).toEqual([screen.getByText('Nothing came')]);
});

test("a captcha whose page an iPhone has ended is drawn anew, and not replaced by the site's own page", () => {
  render(<WebPage url={url} html="<p>Captcha</p>" accessibilityLabel="Page" />);
  const first = nativePage().props.messagingModuleName;
  tell('onContentProcessDidTerminate', {});
  expect(nativePage().props.messagingModuleName).not.toBe(first);
});

test('a page that the phone has ended is made anew; one that crashed can be asked for again', () => {
  const onError = jest.fn();
  const renderFailure = (tryAgain: () => void) => <Text onPress={tryAgain}>Try again</Text>;
  render(<WebPage url={url} accessibilityLabel="Page" {...{ onError, renderFailure }} />);
  const viewName = () => nativePage().props.messagingModuleName;
  const first = viewName();
  tell('onRenderProcessGone', { didCrash: false });
  const second = viewName();
  expect(second).not.toBe(first);
  expect(onError).not.toHaveBeenCalled();

  tell('onRenderProcessGone', { didCrash: true });
  expect(onError).toHaveBeenCalled();
  expect(screen.queryByLabelText('Page')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(viewName()).not.toBe(second);
});
