import { waitFor } from '@testing-library/react-native';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import { Logger } from '@/core/logging/Logger';
import { readBytes } from '@/platform/files/files';

import { addFailure } from '../../../../backend/failures';
import { appWithBackend } from '../../../../backend/testApp';
import { fetchOverHttp } from '../../../../backend/testClient';
import { uploadImage } from './uploadImage';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/files/files', () => ({ readBytes: jest.fn() }));
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(async () => undefined),
  deactivateKeepAwake: jest.fn(async () => undefined),
}));

const photoOf = (name: string) => Buffer.from(`ffd8ff${Buffer.from(name).toString('hex')}`, 'hex');

appWithBackend('wira');
beforeEach(() => {
  jest.mocked(readBytes).mockImplementation(async (uri) => {
    if (uri.includes('lost')) throw new Error('There is no such file.');
    return new Uint8Array(photoOf(uri));
  });
});

const files = { 'images/b': 'file:///front', 'images/a': 'blob:upper', 'images/c': 'data:lower' };

test('the keys come in the order of the photos, whichever is sent first', async () => {
  addFailure({ path: '/photos/images/b', delay: 60, times: 1 });
  const uploaded = await uploadImage(files);
  expect(uploaded.map(({ s3Key }) => s3Key)).toEqual(Object.keys(files));
  const stored = await Promise.all(
    uploaded.map(async ({ signedUrl }) => (await fetchOverHttp(signedUrl)).arrayBuffer()),
  );
  expect(stored.map((bytes) => Buffer.from(bytes))).toEqual(Object.values(files).map(photoOf));
});

test('the screen stays on until all photos are sent', async () => {
  let goOn = () => {};
  const pause = new Promise<void>((resolve) => (goOn = resolve));
  jest.mocked(readBytes).mockImplementationOnce(async (uri) => {
    await pause;
    return new Uint8Array(photoOf(uri));
  });
  const upload = uploadImage(files);
  await waitFor(() => expect(activateKeepAwakeAsync).toHaveBeenCalledTimes(1));
  expect(deactivateKeepAwake).not.toHaveBeenCalled();
  goOn();
  await upload;
  await waitFor(() =>
    expect(jest.mocked(deactivateKeepAwake).mock.calls).toEqual(
      jest.mocked(activateKeepAwakeAsync).mock.calls,
    ),
  );
});

test('one photo that is not stored fails the upload', async () => {
  const error = jest.spyOn(Logger, 'error');
  addFailure({ path: '/photos/images/a', status: 500, times: 1 });
  expect(await uploadImage(files)).toEqual([]);
  expect(String(error.mock.lastCall?.[0])).toMatch(/^Error: PUT http:\S+\/images\/a: 500$/);

  expect(await uploadImage({ 'images/d': 'file:///d', 'images/e': 'file:///lost' })).toEqual([]);
  // The key is taken, so that no address comes for it unless it may be replaced.
  expect(await uploadImage({ 'images/b': 'file:///b', 'images/f': 'file:///f' })).toEqual([]);
  expect(await uploadImage({ 'images/b': 'file:///b' }, true)).toHaveLength(1);
});
