import type * as Sentry from '@sentry/react-native';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
jest.mock('@/core/config/buildSettings', () => ({ buildSetting: () => 'stg' }));
jest.mock('@/core/config/aesDecryption', () => ({
  aesDecryption: () => 'https://key@example.com/1',
}));
jest.mock('./entry', () => {
  const { init } = jest.requireMock<typeof Sentry>('@sentry/react-native');
  throw new Error(jest.mocked(init).mock.calls.length ? 'reported' : 'lost');
});

test('a phone reports crashes before the app itself begins to load', () => {
  expect(() => jest.requireActual('../../index')).toThrow('reported');
});
