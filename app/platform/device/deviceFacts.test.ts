import { getLocales } from 'expo-localization';

import { deviceFacts } from './deviceFacts';
import type * as Facts from './deviceFacts';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test("the phone's language is the one that it has now", () => {
  const tags = ['en-SG', 'th-TH'];
  jest.mocked(getLocales).mockImplementation(() => [{ languageTag: tags[0] }] as never);
  expect(deviceFacts.languageTag).toBe('en-SG');
  tags.shift();
  expect(deviceFacts.languageTag).toBe('th-TH');
});

test('Android is called so, whatever the phone calls its build', () => {
  jest.isolateModules(() => {
    jest.doMock('react-native/Libraries/Utilities/Platform', () => ({
      default: { OS: 'android' },
    }));
    jest.doMock('expo-device', () => ({ osName: 'maker/phone:13/build:user/release-keys' }));
    const { deviceFacts: facts } = jest.requireActual<typeof Facts>('./deviceFacts');
    expect(facts.systemName).toBe('Android');
  });
});
