import type * as SentrySdk from '@sentry/react-native';

import type * as Service from './SentryService';

jest.mock('./developerConsole');

const sdk = {
  init: jest.fn(),
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
  setUser: jest.fn(),
};

const serviceWith = (environment: string, dsn: string) => {
  jest.resetModules();
  jest.clearAllMocks();
  jest.doMock('@sentry/react-native', () => sdk);
  jest.doMock('@/core/config/buildSettings', () => ({ buildSetting: () => environment }));
  jest.doMock('@/core/config/aesDecryption', () => ({ aesDecryption: () => dsn }));
  return jest.requireActual<typeof Service>('./SentryService');
};

test('what happens before the crash reporter is there is handed over to it', () => {
  const { SentryService } = serviceWith('stg', 'https://key@example.com/1');
  SentryService.addBreadcrumb('Screen', 'Home');
  SentryService.captureExceptionInSentry('early');
  void SentryService.initSetUp();
  void SentryService.initSetUp();
  // On a phone at once, so that the next module can crash.
  expect(sdk.init).toHaveBeenCalledTimes(1);
  SentryService.captureExceptionInSentry('late');
  expect(sdk.addBreadcrumb).toHaveBeenCalledWith(
    expect.objectContaining({ category: 'Screen', message: 'Home', level: 'info' }),
  );
  expect(sdk.captureException.mock.calls).toEqual([['early'], ['late']]);
});

test.each([
  ['a developer build', 'dev', 'https://key@example.com/1'],
  ['a build without an address', 'stg', ''],
])('%s reports no crashes', async (_name, environment, dsn) => {
  const { SentryService } = serviceWith(environment, dsn);
  SentryService.registerLoggedInUser('a@b.example');
  await SentryService.initSetUp();
  SentryService.captureExceptionInSentry('lost');
  Object.values(sdk).forEach((call) => expect(call).not.toHaveBeenCalled());
});

test('the signed part of an address is in no report, whichever side of a phone recorded it', () => {
  void serviceWith('stg', 'https://key@example.com/1').SentryService.initSetUp();
  const [options]: [SentrySdk.ReactNativeOptions] = sdk.init.mock.lastCall;
  expect(options.enableNetworkBreadcrumbs).toBe(false);
  const request = { data: { url: 'https://photos.example/front.jpg?signature=1' } };
  expect(JSON.stringify(options.beforeBreadcrumb?.(request))).not.toContain('signature');
});

test('two known crashes are dropped, compared whole and in first place only', () => {
  const { handleSentryBugs } = serviceWith('stg', '');
  const isSent = (...messages: string[]) => {
    const event = { exception: { values: messages.map((value) => ({ value })) } };
    return handleSentryBugs(event as SentrySdk.ErrorEvent) === event;
  };
  expect(isSent('Segfault')).toBe(false);
  expect(isSent("undefined is not an object (evaluating 's.routes.length')")).toBe(false);
  expect(isSent('Segfault in a thread')).toBe(true);
  expect(isSent('Other', 'Segfault')).toBe(true);
  expect(isSent()).toBe(true);
});
