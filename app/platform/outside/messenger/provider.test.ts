import Intercom from '@intercom/intercom-react-native';
import { AppState, Platform } from 'react-native';

import { showSystemAlert } from '../../modals/systemAlert';
import { isOpen } from './messengerState';
import { provider } from './provider';

jest.mock('../../modals/systemAlert');
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    initialize: jest.fn(async () => true),
    bootstrapEventListeners: jest.fn(),
    isUserLoggedIn: jest.fn(async () => true),
    present: jest.fn(async () => true),
  },
  IntercomEvents: { IntercomUnreadCountDidChange: 'count' },
}));

beforeAll(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  provider.setup(() => ({ workspace: 'care', phoneKey: 'key', region: '' }));
});

it('is open until the app is back in front, and says so where nobody is signed in', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await provider.open();
  expect(Intercom.initialize).toHaveBeenCalledWith('key', 'care');
  expect(isOpen.get()).toBe(true);
  listen.mock.calls.forEach(([, tell]) => tell('active'));
  expect(isOpen.get()).toBe(false);

  jest.mocked(Intercom.isUserLoggedIn).mockResolvedValueOnce(false);
  await provider.open();
  expect(isOpen.get()).toBe(false);
  expect(Intercom.present).toHaveBeenCalledTimes(1);
  expect(showSystemAlert).toHaveBeenCalledTimes(1);
});
