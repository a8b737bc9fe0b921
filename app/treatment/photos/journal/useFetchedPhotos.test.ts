import { renderHook, waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';

import { beginSession, leaveSession } from '@/core/requests/session/session';
import { downloadToCache } from '@/platform/files/files';

import { useFetchedPhotos } from './useFetchedPhotos';

jest.mock('@/platform/files/files', () => ({
  ...jest.requireActual('@/platform/files/files'),
  downloadToCache: jest.fn(),
}));

const download = jest.mocked(downloadToCache);
/** Each answer of the server signs the addresses anew. */
const open = (signature: string) => {
  const photos = ['first', 'second', 'third'].map((id) => ({
    id,
    url: `https://photos.example/${id}.jpeg?signature=${signature}`,
  }));
  const onShow = [photos[0], photos[2]];
  const { result, unmount } = renderHook(() => useFetchedPhotos(photos, onShow));
  return { unmount, sources: () => photos.map((photo) => result.current(photo)) };
};

beforeEach(async () => {
  await beginSession({ idToken: 'one', refreshToken: 'one' });
  download.mockReset();
  download.mockImplementation(async (address, name) => {
    const file = new File(Paths.cache, name);
    file.write(address);
    return file.uri;
  });
});

test('each photo is fetched once, those on show first', async () => {
  const journal = open('1');
  await waitFor(() => expect(journal.sources()).not.toContain(undefined));
  expect(download.mock.calls.map(([address]) => /\w+(?=\.jpeg)/.exec(address)?.[0])).toEqual([
    'first',
    'third',
    'second',
  ]);
  const before = journal.sources();
  journal.unmount();

  const again = open('2');
  await waitFor(() => expect(again.sources()).toEqual(before));
  expect(download).toHaveBeenCalledTimes(3);
});

test('one that comes after a sign-out does not stay for the next person', async () => {
  let arrive = () => {};
  let arrived = false;
  download.mockImplementation(async (_, name) => {
    await new Promise<void>((resolve) => (arrive = resolve));
    const file = new File(Paths.cache, name);
    file.write('teeth');
    arrived = true;
    return file.uri;
  });
  const late = { id: 'late', url: 'https://photos.example/late.jpeg' };
  const { result } = renderHook(() => useFetchedPhotos([late], [late]));
  await waitFor(() => expect(download).toHaveBeenCalled());
  leaveSession();
  arrive();
  const onPhone = () =>
    [Paths.cache, new Directory(Paths.cache, 'stored-photos')]
      .flatMap((folder) => folder.list())
      .filter(({ name }) => name.includes('late'));
  await waitFor(() => expect(arrived).toBe(true));
  await waitFor(() => expect(onPhone()).toEqual([]));
  expect(result.current(late)).toBeUndefined();
});
