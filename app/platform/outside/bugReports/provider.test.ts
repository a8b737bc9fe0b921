import type * as ReactNative from 'react-native';

import type { SdkModule } from '../../../../e2e/phones/native/specs';
import { sdkSpecs } from '../../../../e2e/phones/specs/sdks';
import type * as Service from './provider';

jest.mock('./followInvocations', () => ({
  followInvocations: (_: unknown, onInvoke: () => void) => onInvoke(),
}));
// It looks at React Native's XMLHttpRequest, which tests lack.
jest.mock('instabug-reactnative/dist/utils/XhrNetworkInterceptor', () => ({}));

const asked = jest.fn();

type System = 'android' | 'ios';

/** Only the native half is stood in for: it takes as many arguments as its sources say, no more and no less. */
const nativeHalfOf = (module: string, { methods }: SdkModule) => ({
  ...Object.fromEntries(
    Object.entries(methods).map(([name, { takes }]) => [
      name,
      async (...given: unknown[]) => {
        if (given.length !== takes.length) throw new Error(`${module}.${name}: ${given.length}`);
        asked(`${module}.${name}`, ...given);
      },
    ]),
  ),
  // Each constant stands for its own name.
  getConstants: () => new Proxy({}, { get: (_, constant) => constant }),
  addListener() {},
  removeListeners() {},
});

const unasked = ['IBGAPM', 'IBGFeatureRequests', 'IBGReplies', 'IBGSessionReplay', 'IBGSurveys'];

/** A new process of the app. */
const startApp = (system: System) => {
  jest.resetModules();
  asked.mockClear();
  const { NativeModules, Platform } = jest.requireActual<typeof ReactNative>('react-native');
  for (const [name, module] of Object.entries(sdkSpecs(system)))
    NativeModules[name] = nativeHalfOf(name, module);
  Platform.OS = system;
  // By it the SDK tells how a stack is read; in tests React Native has none.
  Object.assign(Platform.constants.reactNativeVersion, { minor: 88 });
  return jest.requireActual<typeof Service>('./provider').provider;
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe.each(['android', 'ios'] as const)('on %s', (system) => {
  test('it leaves errors to the crash reporter, records nothing unasked, and hears what came before', async () => {
    const service = startApp(system);
    const handler = ErrorUtils.getGlobalHandler();
    service.identify('wira@example.com', 'Wira');
    // The app's overlays, which start it, can be made anew.
    service.start({ token: 'key', invokedBy: ['screenshot', 'shake'] });
    service.start({ token: 'key', invokedBy: ['screenshot', 'shake'] });
    await settle();
    expect(ErrorUtils.getGlobalHandler()).toBe(handler);

    const methods = asked.mock.calls.map(([method]) => method);
    expect(methods[0]).toBe('Instabug.init');
    for (const once of ['Instabug.init', 'Instabug.show'])
      expect(methods.filter((method) => method === once)).toHaveLength(1);
    expect(methods.at(-1)).toBe('Instabug.identifyUser');
    for (const part of unasked) expect(asked).toHaveBeenCalledWith(`${part}.setEnabled`, false);
    if (system === 'ios')
      for (const record of ['setNetworkLoggingEnabled', 'setTrackUserSteps'])
        expect(asked).toHaveBeenCalledWith(`Instabug.${record}`, false);

    service.reportError('No price');
    await settle();
    expect(asked.mock.lastCall?.slice(0, 2)).toEqual([
      'IBGCrashReporting.sendHandledJSCrash',
      system === 'ios'
        ? expect.objectContaining({ e_message: 'No price' })
        : expect.stringContaining('"e_message":"No price"'),
    ]);
  });

  test('it takes no picture of a payment or a secret, neither of the screen nor of its views', async () => {
    const service = startApp(system);
    service.start({ token: 'key', invokedBy: [] });
    service.setViewHierarchy(true);
    const pictured = async () => {
      await settle();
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
    const service = startApp(system);
    service.start({ token: 'key', invokedBy: [] });
    service.setReproSteps(true);
    await settle();
    asked.mockClear();
    service.logout();
    service.identify('ploy@example.com', 'Ploy');
    await settle();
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
});
