import { Platform } from 'react-native';

import { downloadToCache, saveForUser } from './files';

const mockFiles = new Map<string, string>();
const mockPickFolder = jest.fn();
const mockServe = jest.fn<Promise<unknown>, [sendPiece: () => void]>();
const mockCancel = jest.fn(async () => {});
const mockPreview = jest.fn(async () => {});
let mockIsFull = false;

jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
  }
  class File extends Entry {
    get exists() {
      return mockFiles.has(this.uri);
    }
    bytes = async () => mockFiles.get(this.uri);
    delete = () => mockFiles.delete(this.uri);
    preview = mockPreview;
    async write(content: string) {
      if (mockIsFull) throw new Error('No space left');
      mockFiles.set(this.uri, content);
    }
  }
  class Directory extends Entry {
    createFile(name: string) {
      const file = new File(this, name);
      mockFiles.set(file.uri, '');
      return file;
    }
  }
  return { File, Directory, Paths: { cache: 'file:///cache' } };
});

jest.mock('expo-file-system/legacy', () => ({
  FileSystemSessionType: { FOREGROUND: 1 },
  StorageAccessFramework: {
    getUriForDirectoryInRoot: (name: string) => name,
    requestDirectoryPermissionsAsync: (start: string) => mockPickFolder(start),
  },
  createDownloadResumable: (
    _: string,
    target: string,
    __: object,
    tell: (progress: object) => void,
  ) => ({
    downloadAsync: async () => {
      mockFiles.set(target, '%PDF');
      await mockServe(() => tell({}));
      return { status: 200 };
    },
    cancelAsync: mockCancel,
  }),
}));

const save = () =>
  saveForUser({
    source: 'https://dorvik.example/plan',
    fileName: 'my/plan.pdf',
    mimeType: 'application/pdf',
  });

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  mockFiles.clear();
  mockIsFull = false;
  mockPickFolder.mockImplementation(async (start) => ({
    granted: start === 'Documents',
    directoryUri: 'content://documents',
  }));
});

test('Android saves a document in the folder that is chosen, and keeps no copy', async () => {
  expect(await save()).toBe(true);
  expect([...mockFiles]).toEqual([['content://documents/my_plan.pdf', '%PDF']]);
});

test('an iPhone shows a document, which stays there for its preview', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(await save()).toBe(true);
  expect(mockPreview).toHaveBeenCalledTimes(1);
  expect([...mockFiles.keys()]).toEqual(['file:///cache/my_plan.pdf']);
});

test('who chooses no folder saves nothing, which is no failure', async () => {
  mockPickFolder.mockResolvedValue({ granted: false });
  expect(await save()).toBe(false);
  expect([...mockFiles]).toEqual([]);
});

test.each([
  ['no folder can be chosen', () => mockPickFolder.mockRejectedValue(new Error('No such app'))],
  ['the phone is full', () => (mockIsFull = true)],
])('where %s, saving fails and leaves nothing behind', async (_, arrange) => {
  arrange();
  await expect(save()).rejects.toThrow();
  expect([...mockFiles]).toEqual([]);
});

test('a slow download takes its time; one that has gone silent is stopped and leaves nothing', async () => {
  jest.useFakeTimers();
  mockServe.mockImplementationOnce(async (sendPiece) => {
    for (let piece = 0; piece < 5; piece++) {
      await new Promise((resolve) => setTimeout(resolve, 20_000));
      sendPiece();
    }
  });
  mockServe.mockImplementationOnce(() => new Promise(() => {}));

  const ends = Promise.allSettled([
    downloadToCache('https://dorvik.example/slow', 'slow.pdf'),
    downloadToCache('https://dorvik.example/silent', 'silent.pdf'),
  ]);
  await jest.advanceTimersByTimeAsync(100_000);
  jest.useRealTimers();

  expect(await ends).toMatchObject([{ status: 'fulfilled' }, { status: 'rejected' }]);
  expect(mockCancel).toHaveBeenCalledTimes(1);
  expect([...mockFiles.keys()]).toEqual(['file:///cache/slow.pdf']);
});
