import type * as ReactNative from 'react-native';

import type * as Services from './services';

const startApp = (system: 'ios' | 'android', modules: string[]) => {
  jest.resetModules();
  const { Platform, TurboModuleRegistry } = jest.requireActual<typeof ReactNative>('react-native');
  Platform.OS = system;
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation((name) => (modules.includes(name) ? {} : null));
  return jest.requireActual<typeof Services>('./services');
};

test.each([
  ['ios', '', ['MoEReactBridge'], 'its SDK'],
  ['ios', '', [], 'nobody'],
  ['ios', 'http://localhost/outside', ['MoEReactBridge'], 'its stand-in'],
  ['android', '', ['MoEReactBridge'], 'nobody'],
] as const)(
  'on %s, with stand-ins at "%s" and the native modules %j, a service works through %s',
  (system, address, modules, expected) => {
    process.env.EXPO_PUBLIC_SDKS = '{"ios":{"crm":"MoEReactBridge"}}';
    process.env.EXPO_PUBLIC_STAND_INS_URL = address;
    const { hasService, usesSdk } = startApp(system, [...modules]);
    expect(usesSdk('crm')).toBe(expected === 'its SDK');
    expect(hasService('crm')).toBe(expected !== 'nobody');
  },
);
