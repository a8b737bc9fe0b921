import { IntercomService } from '@/core/chat/IntercomService';
import { fetchSettings } from '@/core/requests/settingsRequests';

import { appStateHandler } from './appStateHandler';

jest.mock('@/core/analytics/moEngage', () => ({ syncMoEngageOnBackground: jest.fn() }));
jest.mock('@/core/chat/IntercomService', () => ({
  IntercomService: { handlePushMessage: jest.fn() },
}));
jest.mock('@/core/requests/settingsRequests', () => ({ fetchSettings: jest.fn() }));

test('settings are refreshed three seconds after the last return, also when the app has left again', async () => {
  jest.useFakeTimers();
  appStateHandler('active');
  await jest.advanceTimersByTimeAsync(1000);
  appStateHandler('active');
  appStateHandler('inactive');
  appStateHandler('background');
  await jest.advanceTimersByTimeAsync(2999);
  expect(fetchSettings).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(fetchSettings).toHaveBeenCalledTimes(1);
  expect(fetchSettings).toHaveBeenCalledWith('en');
  expect(IntercomService.handlePushMessage).toHaveBeenCalledTimes(1);
});
