import type * as ReactNative from 'react-native';

import type * as Service from './provider';

jest.mock('./followInvocations', () => ({
  followInvocations: (_: unknown, onInvoke: () => void) => onInvoke(),
}));
// The phones' builds leave it out.
jest.mock('instabug-reactnative/dist/utils/XhrNetworkInterceptor', () => ({}));

const asked = jest.fn();

/** The SDK's own scripts run: only its native half is stood in for. */
const nativeHalf = (module: string) => {
  const constants = new Proxy({}, { get: (_, name) => name });
  const methods = { getConstants: () => constants, addListener() {}, removeListeners() {} };
  return new Proxy<Record<string, unknown>>(methods, {
    get: (known, method: string) =>
      known[method] ?? (async (...values: unknown[]) => asked(`${module}.${method}`, ...values)),
  });
};

const unasked = ['IBGAPM', 'IBGFeatureRequests', 'IBGReplies', 'IBGSessionReplay', 'IBGSurveys'];
const modules = ['Instabug', 'IBGBugReporting', 'IBGCrashReporting', ...unasked];

const freshService = () => {
  jest.resetModules();
  asked.mockClear();
  const { NativeModules, Platform } = jest.requireActual<typeof ReactNative>('react-native');
  for (const name of modules) NativeModules[name] = nativeHalf(name);
  // By it the SDK tells how a stack is read; in tests React Native has none.
  Object.assign(Platform.constants.reactNativeVersion, { minor: 88 });
  return jest.requireActual<typeof Service>('./provider').provider;
};
const loaded = () => new Promise((resolve) => setTimeout(resolve));

test('it leaves errors to the crash reporter, records nothing unasked, and hears what came before', async () => {
  const service = freshService();
  const handler = ErrorUtils.getGlobalHandler();
  service.identify('wira@example.com', 'Wira');
  // The app's overlays, which start it, can be made anew.
  service.start({ token: 'key', invokedBy: ['screenshot', 'shake'] });
  service.start({ token: 'key', invokedBy: ['screenshot', 'shake'] });
  await loaded();
  expect(ErrorUtils.getGlobalHandler()).toBe(handler);

  const methods = asked.mock.calls.map(([method]) => method);
  expect(methods[0]).toBe('Instabug.init');
  for (const once of ['Instabug.init', 'Instabug.show'])
    expect(methods.filter((method) => method === once)).toHaveLength(1);
  expect(methods.at(-1)).toBe('Instabug.identifyUser');
  for (const part of unasked) expect(asked).toHaveBeenCalledWith(`${part}.setEnabled`, false);
  expect(asked).toHaveBeenCalledWith('Instabug.setNetworkLoggingEnabled', false);

  service.reportError('No price');
  await loaded();
  expect(asked.mock.lastCall?.slice(0, 2)).toMatchObject([
    'IBGCrashReporting.sendHandledJSCrash',
    { e_message: 'No price' },
  ]);
});

test('it takes no picture of a payment or a secret, neither of the screen nor of its views', async () => {
  const service = freshService();
  service.start({ token: 'key', invokedBy: [] });
  service.setViewHierarchy(true);
  const pictured = async () => {
    await loaded();
    return asked.mock.calls.slice(-2).map(([, ...kinds]) => kinds);
  };
  expect(await pictured()).toEqual([[true, true, true, false], [true]]);

  const letGo = service.holdScreenshots();
  expect(await pictured()).toEqual([[false, true, true, false], [false]]);
  letGo();
  expect(await pictured()).toEqual([[true, true, true, false], [true]]);
  service.setAttachments({ screenshot: false, extraScreenshot: false, galleryImage: false });
  expect(await pictured()).toEqual([[false, false, false, false], [false]]);
});

test('whoever leaves takes along their name, logs and steps before the next one is named', async () => {
  const service = freshService();
  service.start({ token: 'key', invokedBy: [] });
  service.setReproSteps(true);
  await loaded();
  asked.mockClear();
  service.logout();
  service.identify('ploy@example.com', 'Ploy');
  await loaded();
  expect(asked.mock.calls).toEqual([
    ['Instabug.logOut'],
    ['Instabug.clearLogs'],
    ['Instabug.setReproStepsConfig', ...Array(3).fill('reproStepsDisabled')],
    [
      'Instabug.setReproStepsConfig',
      'reproStepsEnabledWithNoScreenshots',
      'reproStepsEnabledWithNoScreenshots',
      'reproStepsDisabled',
    ],
    ['Instabug.identifyUser', 'ploy@example.com', 'Ploy', undefined],
  ]);
});
