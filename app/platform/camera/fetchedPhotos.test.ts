import { Directory, File, Paths } from 'expo-file-system';

import { downloadToCache } from '../files/files';
import { fetchedPhoto } from './fetchedPhotos';

jest.mock('../files/files', () => ({ downloadToCache: jest.fn() }));

const put = (folder: Directory, name: string) => {
  folder.create({ idempotent: true });
  const file = new File(folder, name);
  file.write('teeth');
  return file;
};

test('a fetched photo stays for a month', async () => {
  const folder = new Directory(Paths.cache, 'stored-photos');
  put(folder, 'old.jpg');
  const fetchedAt = put(folder, 'newer.jpg').info().modificationTime ?? 0;
  jest.spyOn(Date, 'now').mockReturnValue(fetchedAt + 30 * 24 * 60 * 60_000);
  jest.mocked(downloadToCache).mockImplementation(async (_, name) => put(Paths.cache, name).uri);

  for (const name of ['newer', 'old'])
    await fetchedPhoto(`https://photos.example/${name}.jpeg`, name);
  expect(jest.mocked(downloadToCache).mock.calls).toEqual([
    ['https://photos.example/old.jpeg', 'part-old.jpg'],
  ]);
});
