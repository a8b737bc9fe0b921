import { download } from '../files/download.web';
import { isRecord } from '../shared/records';

// A photo or file lies in the page's memory, under the address of a blob, which dies with the page. One that
// waits to be sent lies in the browser's database, under an address of our own: "photo-store:" and a key that
// begins with the time.

const SCHEME = 'photo-store:';
const TABLE = 'files';
const KEPT_FOR = 90 * 24 * 60 * 60 * 1000;

const ofThisPage = new Map<string, Blob>();

/** Keeps the bytes for as long as the page lives, and gives their address. */
export const holdBlob = (blob: Blob): string => {
  const uri = URL.createObjectURL(blob);
  ofThisPage.set(uri, blob);
  return uri;
};

/** Until it is deleted, as by a sign-out. */
export const isHeld = (uri: string) => ofThisPage.has(uri);

let opening: Promise<IDBDatabase> | undefined;
const shownAt = new Map<string, string>();

const answerOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps no photos.'));
  });

const open = () => {
  opening ??= new Promise<IDBDatabase>((resolve, reject) => {
    // In whatever version: once a newer release has changed it, pages of this one still open it.
    const request = indexedDB.open('photo-store');
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    answerOf(request).then((database) => {
      // A newer release in another window that changes it would wait for this one for good.
      database.onversionchange = () => database.close();
      resolve(database);
    }, reject);
  });
  return opening;
};

const table = async (mode: IDBTransactionMode) => {
  const start = async () => (await open()).transaction(TABLE, mode).objectStore(TABLE);
  return start().catch(() => {
    // Phones' browsers close it while the page is in the background.
    opening = undefined;
    return start();
  });
};

const keyOf = (uri: string) => uri.slice(SCHEME.length);

export const isKept = (uri: string) => uri.startsWith(SCHEME);

/** Keeps the bytes until they are deleted, and gives their address. */
export const keepBlob = async (blob: Blob): Promise<string> => {
  const key = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
  // Safari's private windows keep bytes, but no blob.
  const kept = { bytes: await blob.arrayBuffer(), type: blob.type };
  await answerOf((await table('readwrite')).put(kept, key));
  const uri = `${SCHEME}${key}`;
  shownAt.set(uri, URL.createObjectURL(blob));
  return uri;
};

/** Photos that were never sent do not stay for ever. */
export const deleteOldKept = async () => {
  const old = IDBKeyRange.upperBound(String(Date.now() - KEPT_FOR));
  await answerOf((await table('readwrite')).delete(old));
};

/** The bytes behind any address: kept here, of this page, or on the web. */
export const readBlob = async (uri: string): Promise<Blob> => {
  if (!isKept(uri)) return ofThisPage.get(uri) ?? download(uri);
  const files = await table('readonly');
  const kept: unknown = await answerOf(files.get(keyOf(uri)));
  if (!isRecord(kept) || !(kept.bytes instanceof ArrayBuffer))
    throw new Error('There is no such file.');
  return new Blob([kept.bytes], { type: String(kept.type) });
};

export const deleteBlob = async (uri: string) => {
  URL.revokeObjectURL(shownAt.get(uri) ?? uri);
  shownAt.delete(uri);
  ofThisPage.delete(uri);
  if (isKept(uri)) await answerOf((await table('readwrite')).delete(keyOf(uri)));
};

export const deleteAllBlobs = async (spared: readonly string[]) => {
  for (const shown of [...shownAt.values(), ...ofThisPage.keys()]) URL.revokeObjectURL(shown);
  shownAt.clear();
  ofThisPage.clear();
  const files = await table('readwrite');
  const keys = await answerOf(files.getAllKeys());
  await Promise.all(
    keys.filter((key) => !spared.includes(SCHEME + key)).map((key) => answerOf(files.delete(key))),
  );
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
