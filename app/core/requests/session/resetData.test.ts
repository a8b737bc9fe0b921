import { Storage } from '@/core/storage/Storage';
import { listScheduled, schedule } from '@/platform/notifications/localNotifications';

import { resetData } from './resetData';

jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/core/logging/developerConsole');

test('the next person meets nothing of the last one, and none of the guides again', async () => {
  await Storage._storeUserTokenAsync('abc');
  await Storage._storeLanguage('th');
  await Storage._storeDataItem('start_lumstage_popup', true);
  await Storage._storeDataItem('tm_home_guided', true);
  const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000);
  await schedule({ id: '1', title: 'Habit', body: '', data: {}, date: tomorrow });

  await Promise.all([resetData(), resetData()]);

  expect(await Storage._retrieveUserToken()).toBeNull();
  expect(await Storage._retrieveLanguage()).toBe('th');
  expect(await Storage._retrieveDataItem('start_lumstage_popup')).toBe(false);
  expect(await Storage._retrieveDataItem('tm_home_guided')).toBe(true);
  expect(await listScheduled()).toEqual([]);
});
