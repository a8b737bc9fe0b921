import type * as ReactNative from 'react-native';

import type * as Permissions from './permissions';

const mockRefusal = async () => ({ granted: false, canAskAgain: false });
jest.mock('expo-calendar/legacy', () => ({ requestCalendarPermissionsAsync: mockRefusal }));
jest.mock('expo-image-picker', () => ({ requestMediaLibraryPermissionsAsync: mockRefusal }));

test.each([
  ['ios', '16.7', { gallery: 'granted', calendar: 'blocked' }],
  ['ios', '17.5.1', { gallery: 'granted', calendar: 'granted' }],
  ['android', 28, { gallery: 'blocked', calendar: 'granted' }],
  ['android', 29, { gallery: 'granted', calendar: 'granted' }],
] as const)('%s %s asks only for what it does not open without', async (os, version, states) => {
  jest.resetModules();
  const { Platform } = jest.requireActual<typeof ReactNative>('react-native');
  Object.defineProperties(Platform, { OS: { value: os }, Version: { value: version } });
  const { requestPermission } = jest.requireActual<typeof Permissions>('./permissions');
  expect({
    gallery: await requestPermission('gallery'),
    calendar: await requestPermission('calendar'),
  }).toEqual(states);
});
