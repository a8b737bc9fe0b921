import { getLocales } from 'expo-localization';

import { deviceFacts } from './deviceFacts';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test("the phone's language is the one that it has now", () => {
  const tags = ['en-SG', 'th-TH'];
  jest.mocked(getLocales).mockImplementation(() => [{ languageTag: tags[0] }] as never);
  expect(deviceFacts.languageTag).toBe('en-SG');
  tags.shift();
  expect(deviceFacts.languageTag).toBe('th-TH');
});
