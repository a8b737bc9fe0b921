import { waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';

import { navigateTo } from '@/core/navigation/navigationService';
import { beginSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { writeFile } from '@/core/storage/keptFiles';
import {
  GET_USER_DETAILS_SUCCESS,
  KEEP_UNSENT_PHOTOS,
  STORE_LUMSMART_SWITCH_PHOTOS,
  UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS,
} from '@/core/store/ActionTypes';
import * as persistence from '@/core/store/persistence';
import { dropOldPhotos } from '@/core/store/photosSetAside';
import { store } from '@/core/store/store';
import { keepUntilSent } from '@/platform/camera/photoStore';
import { listScheduled, schedule } from '@/platform/notifications/localNotifications';
import { deviceStorage } from '@/platform/storage/deviceStorage';
import { secureStorage } from '@/platform/storage/secureStorage';

import { bringBackPhotos } from './bringBackPhotos';
import { resetData } from './resetData';
import { handleSessionExpire } from './sessionEnd';

jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));

/** Until all is cleared up. */
const expire = async () => {
  jest.mocked(navigateTo).mockClear();
  await handleSessionExpire();
  await waitFor(() => expect(navigateTo).toHaveBeenCalled());
};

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

const put = (folder: Directory, name: string) => {
  folder.create({ idempotent: true });
  const file = new File(folder, name);
  file.write(name);
  return file.uri;
};

const filesIn = (folder: Directory): string[] =>
  folder.list().flatMap((entry) => (entry instanceof Directory ? filesIn(entry) : entry.name));

test('photos, signatures and documents leave the phone, and the app’s own files stay', async () => {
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

test('a full phone forgets the session once it has room again', async () => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  const photo = new File(put(new Directory(Paths.cache, 'Camera'), 'teeth.jpg'));
  const { removeItem } = secureStorage;
  jest.spyOn(secureStorage, 'removeItem').mockImplementation(async (key) => {
    if (photo.exists) throw new Error('Full.');
    await removeItem(key);
  });

  await resetData();

  await waitFor(async () => expect(await Storage._retrieveUserToken()).toBeNull());
});

test('photos that were sent leave the phone at a later start, and those that wait where they were taken do not', async () => {
  const camera = new Directory(Paths.cache, 'Camera');
  const [sent, waiting] = [put(camera, 'sent.jpg'), put(camera, 'waiting.jpg')];
  put(Paths.cache, 'ExponentAsset-1.png');
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload: [{ photo: waiting }] });
  const now = new File(sent).info().modificationTime;
  const today = jest.spyOn(Date, 'now').mockReturnValue(now ?? 0);
  await dropOldPhotos(store.getState());
  expect(filesIn(Paths.cache)).toContain('sent.jpg');

  today.mockRestore();
  await dropOldPhotos(store.getState());
  expect(filesIn(Paths.cache)).not.toContain('sent.jpg');
  expect(filesIn(Paths.cache)).toEqual(
    expect.arrayContaining(['ExponentAsset-1.png', 'waiting.jpg']),
  );
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload: [] });
});

test('what waits to be sent outlasts a session that ends by itself, for a week and for its person alone', async () => {
  const signIn = async (id: string) => {
    await beginSession({ idToken: id, refreshToken: 'r' });
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { id } } });
    await bringBackPhotos(id);
    const { auth, photos } = store.getState();
    const { photo1, photo2, photo3 } = auth.lumsmart_switch_photos;
    const series = [photo1, photo2, photo3].map((each) => each?.uri);
    return [photos.unsent, auth.clinic_review_photos.photoFront, series];
  };
  const waiting = () => filesIn(Paths.document).filter((name) => name.endsWith('.jpeg')).length;

  await signIn('wira');
  const photo = await keepUntilSent(put(Paths.cache, 'teeth.jpg'));
  await keepUntilSent(put(Paths.cache, 'sent.jpg'));
  const front = { s3Key: 'front.jpg', signedUrl: 'https://photos/front.jpg' };
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload: [{ photo, heldSince: 1 }] });
  store.dispatch({
    type: UPLOAD_CLINIC_REVIEW_PHOTO_SUCCESS,
    res: { id: { uri: [front], photo_view: 'FRONT' } },
  });
  const series: string[] = [];
  for (const index of [0, 1, 2] as const) {
    const uri = await keepUntilSent(put(Paths.cache, `${index}.jpg`));
    const kept = { uri, name: 'teeth.jpg', type: 'image/jpg' };
    store.dispatch({ type: STORE_LUMSMART_SWITCH_PHOTOS, payload: { photo: kept, index } });
    series.push(uri);
  }
  // Also where the phone is too full for a note of it.
  jest.spyOn(deviceStorage, 'setItem').mockRejectedValueOnce(new Error('Full.'));
  await expire();
  await waitFor(() => expect(waiting()).toBe(4));

  const none = [undefined, null, [undefined, undefined, undefined]];
  expect(await signIn('hana')).toEqual(none);
  await resetData();
  // The session ends again before they are saved with all else.
  let save = () => {};
  jest
    .spyOn(persistence, 'saveNow')
    .mockReturnValueOnce(new Promise<void>((resolve) => (save = resolve)));
  const cutShort = signIn('wira');
  await waitFor(() => expect(store.getState().photos.unsent).toEqual([{ photo }]));
  await expire();
  save();
  await cutShort;
  expect(await signIn('wira')).toEqual([[{ photo }], front, series]);

  await expire();
  await dropOldPhotos(store.getState());
  expect(waiting()).toBe(4);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 8 * 24 * 60 * 60_000);
  await dropOldPhotos(store.getState());
  expect(waiting()).toBe(0);
  expect(await signIn('wira')).toEqual(none);
});
