import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { usesSdk } from '../outside/services';
import { requestTrackingConsent } from './trackingConsent';

jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}));
jest.mock('../outside/services');

test('an iPhone asks whether the app may track only where something in it would', async () => {
  expect(await requestTrackingConsent()).toBe('unavailable');
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  jest.mocked(usesSdk).mockImplementation((service) => service === 'attribution');
  expect(await requestTrackingConsent()).toBe('authorized');
});
