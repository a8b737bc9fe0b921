import { deleteFile, readBytes } from '../files/files';
import { keepUntilSent, photoSource } from './photoStore';

const mockFiles = new Map<string, string>();
let mockHome = 'file:///first';

jest.mock('expo-file-system', () => ({
  Paths: {
    get document() {
      return `${mockHome}/documents`;
    },
  },
  Directory: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    create = () => {};
  },
  File: class {
    uri: string;
    constructor(...parts: (string | { uri: string })[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    bytes = async () => mockFiles.get(this.uri);
    delete = () => mockFiles.delete(this.uri);
    copySync = ({ uri }: { uri: string }) => mockFiles.set(uri, mockFiles.get(this.uri) ?? '');
  },
}));

test('a photo that waits outlasts an emptied cache and an update that moves the app', async () => {
  mockFiles.set('file:///first/cache/front.jpg', 'teeth');
  const kept = await keepUntilSent('/first/cache/front.jpg');

  const documents = [...mockFiles].filter(([uri]) => uri.includes('/documents/'));
  mockFiles.clear();
  mockHome = 'file:///second';
  for (const [uri, bytes] of documents) mockFiles.set(uri.replace('first', 'second'), bytes);

  expect(await readBytes(kept)).toBe('teeth');
  expect(mockFiles.get(await photoSource(kept))).toBe('teeth');
  await deleteFile(kept);
  expect(mockFiles.size).toBe(0);
});
