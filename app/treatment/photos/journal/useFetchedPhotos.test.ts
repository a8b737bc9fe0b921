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
  const { result, unmount } = renderHook(() => useFetchedPhotos(photos, onShow, 2));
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

test('of the photos of years, only those near the centred one are fetched', async () => {
  const photos = Array.from({ length: 500 }, (_, id) => ({
    id,
    url: `https://photos.example/${id}.jpeg`,
  }));
  const idsFetched = () =>
    download.mock.calls.map(([address]) => Number(/\d+(?=\.jpeg)/.exec(address)?.[0]));
  const { result, rerender } = renderHook(
    (centred: number) => useFetchedPhotos(photos, [photos[0], photos[centred]], centred),
    { initialProps: 499 },
  );
  const sourceAt = (index: number) => photos.slice(index, index + 1).map(result.current)[0];
  await waitFor(() => expect(sourceAt(440)).toBeDefined());
  expect(idsFetched()).toHaveLength(61);

  for (let centred = 498; centred >= 100; centred -= 1) rerender(centred);
  await waitFor(() => expect(sourceAt(41)).toBeDefined());
  expect(Math.max(...idsFetched().slice(61))).toBeLessThanOrEqual(160);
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
  const { result } = renderHook(() => useFetchedPhotos([late], [late], 0));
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
