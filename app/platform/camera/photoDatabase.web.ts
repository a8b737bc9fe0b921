import { download } from '../files/download.web';

// The address of a blob dies with its page, so the bytes of photos and files lie in the browser's
// database under an address of our own: "photo-store:" and a key that begins with the time.

const SCHEME = 'photo-store:';
const TABLE = 'files';
const KEPT_FOR = 90 * 24 * 60 * 60 * 1000;

let opening: Promise<IDBDatabase> | undefined;
const shownAt = new Map<string, string>();

const answerOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps no photos.'));
  });

const open = () => {
  opening ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('photo-store', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    answerOf(request).then(resolve, reject);
  });
  return opening;
};

const table = async (mode: IDBTransactionMode) =>
  (await open()).transaction(TABLE, mode).objectStore(TABLE);

const keyOf = (uri: string) => uri.slice(SCHEME.length);

export const isKept = (uri: string) => uri.startsWith(SCHEME);

/** Keeps the bytes and gives their address. */
export const keepBlob = async (blob: Blob): Promise<string> => {
  const key = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
  const files = await table('readwrite');
  // Photos that were never sent do not stay for ever.
  files.delete(IDBKeyRange.upperBound(String(Date.now() - KEPT_FOR)));
  await answerOf(files.put(blob, key));
  const uri = `${SCHEME}${key}`;
  shownAt.set(uri, URL.createObjectURL(blob));
  return uri;
};

/** The bytes behind any address: kept here, of this page, or on the web. */
export const readBlob = async (uri: string): Promise<Blob> => {
  if (!isKept(uri)) return download(uri);
  const files = await table('readonly');
  const blob: unknown = await answerOf(files.get(keyOf(uri)));
  if (!(blob instanceof Blob)) throw new Error('There is no such file.');
  return blob;
};

export const deleteKept = async (uri: string) => {
  const shown = shownAt.get(uri);
  if (shown) URL.revokeObjectURL(shown);
  shownAt.delete(uri);
  await answerOf((await table('readwrite')).delete(keyOf(uri)));
};

export const deleteAllKept = async () => {
  shownAt.forEach((shown) => URL.revokeObjectURL(shown));
  shownAt.clear();
  await answerOf((await table('readwrite')).clear());
};

/** The address at which this page shows the file, when it has been asked for before. */
export const knownSource = (uri: string) => (isKept(uri) ? shownAt.get(uri) : uri);

export const loadSource = async (uri: string): Promise<string> => {
  const blob = knownSource(uri) ? undefined : await readBlob(uri);
  const known = knownSource(uri);
  if (known || !blob) return known ?? uri;
  const source = URL.createObjectURL(blob);
  shownAt.set(uri, source);
  return source;
};
