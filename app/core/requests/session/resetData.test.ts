import { waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';

import { beginSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { writeFile } from '@/core/storage/keptFiles';
import { keepUntilSent } from '@/platform/camera/photoStore';
import { listScheduled, schedule } from '@/platform/notifications/localNotifications';

import { resetData } from './resetData';

jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/core/logging/developerConsole');

test('the next person meets nothing of the last one, and none of the guides again', async () => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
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

const filesIn = (folder: Directory): string[] =>
  folder.list().flatMap((entry) => (entry instanceof Directory ? filesIn(entry) : entry.name));

test('photos, signatures and documents leave the phone, and the app’s own files stay', async () => {
  const put = (folder: Directory, name: string) => {
    folder.create({ idempotent: true });
    const file = new File(folder, name);
    file.write(name);
    return file.uri;
  };
  await keepUntilSent(put(new Directory(Paths.cache, 'Camera'), 'teeth.jpg'));
  await writeFile('signature.png', btoa('Wira'));
  put(Paths.cache, 'shown-1.pdf');
  put(Paths.cache, 'ExponentAsset-1.ttf');
  put(new Directory(Paths.document, '.expo-internal'), 'update.js');
  const onPhone = () => [Paths.cache, Paths.document].flatMap(filesIn);
  expect(onPhone()).toHaveLength(6);

  await resetData();

  await waitFor(() => expect(onPhone()).toEqual(['ExponentAsset-1.ttf', 'update.js']));
});
