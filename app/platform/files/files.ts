import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { extensionOf, isWebAddress, safeFileName } from './fileNames';
import { fileAt, photoFolder } from '../camera/photoFolder';
import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';
import { shareFile } from '../sharing/sharing';

/** The phone may empty the cache; it keeps documents until the app is removed. */
type Folder = 'cache' | 'documents';

export type Progress = (receivedBytes: number, totalBytes: number) => void;

type FileToSave = {
  /** A web address or a local file. */
  source: string;
  fileName: string;
  mimeType: string;
  onProgress?: Progress;
};

const documents = () => new Directory(Paths.document, 'kept-files');

const newFile = (fileName: string, folder: Folder) => {
  if (folder === 'cache') return new File(Paths.cache, safeFileName(fileName));
  documents().create({ idempotent: true });
  return new File(documents(), safeFileName(fileName));
};

const download = async (url: string, file: File, onProgress?: Progress) => {
  // The newer interface does not tell the type that the server gives.
  const { createDownloadResumable, FileSystemSessionType } =
    await import('expo-file-system/legacy');
  // In the background, as by default, iOS waits for a connection instead of telling that there is none.
  const options = { sessionType: FileSystemSessionType.FOREGROUND };
  try {
    const answer = await withinTime(REQUEST_TIME_LIMIT, (signal, onSignOfLife) => {
      const task = createDownloadResumable(url, file.uri, options, (progress) => {
        onSignOfLife();
        onProgress?.(progress.totalBytesWritten, progress.totalBytesExpectedToWrite);
      });
      signal.addEventListener('abort', () => void task.cancelAsync().catch(() => {}));
      return task.downloadAsync();
    });
    if (!answer || answer.status < 200 || answer.status > 299)
      throw new Error(`The download failed (${answer?.status ?? 'interrupted'}).`);
    return answer.mimeType ?? '';
  } catch (error) {
    if (file.exists) file.delete();
    throw error;
  }
};

/** Also of a data address, which drawn signatures have. */
export const readBytes = async (uri: string): Promise<Uint8Array> =>
  uri.startsWith('data:')
    ? Uint8Array.from(atob(uri.slice(uri.indexOf(',') + 1)), (letter) => letter.charCodeAt(0))
    : fileAt(uri).bytes();

export const readBase64 = (uri: string): Promise<string> => fileAt(uri).base64();

/** In bytes. */
export const fileSize = async (uri: string): Promise<number> => {
  const { exists, size } = fileAt(uri).info();
  if (!exists) throw new Error('There is no such file.');
  return size ?? 0;
};

export const downloadToCache = async (url: string, fileName: string): Promise<string> => {
  const file = newFile(fileName, 'cache');
  await download(url, file);
  return file.uri;
};

type NewBase64File = { fileName: string; base64: string; folder?: Folder };
export const writeBase64File = async ({
  fileName,
  base64,
  folder = 'documents',
}: NewBase64File) => {
  const file = newFile(fileName, folder);
  await file.write(base64.replace(/^data:[^,]*,/, ''), { encoding: 'base64' });
  return file.uri;
};

/** A file that is not there counts as deleted. */
export const deleteFile = async (uri: string): Promise<void> => {
  const file = fileAt(uri);
  if (file.exists) file.delete();
};

/** The app's own fonts and pictures, crash reports that wait to be sent, and what iOS works with. */
const NOBODYS = /^(ExponentAsset-|com\.apple\.|(io\.)?sentry$)/;

/**
 * For a sign-out. The cache goes whole, because the camera, the picker and the image views leave
 * their own copies there. What the person saved outside the app stays theirs, and so do those photos of
 * `keepUntilSent` that still wait for somebody.
 */
export const deleteAllFiles = async (waiting: readonly string[]): Promise<void> => {
  const cached = Paths.cache.list().filter(({ name }) => !NOBODYS.test(name));
  const spared = new Set(waiting.map((uri) => fileAt(uri).name));
  const photos = photoFolder().exists ? photoFolder().list() : [];
  const sent = photos.filter(({ name }) => !spared.has(name));
  for (const entry of [...sent, documents(), ...cached]) {
    try {
      if (entry.exists) entry.delete();
    } catch {
      // One that the system holds on to must not keep the others there.
    }
  }
};

/** Where the camera, the picker and whatever draws photos anew leave a file each time. */
const PHOTO_MAKERS = ['Camera', 'ImageManipulator', 'ImagePicker'];
const A_DAY = 24 * 60 * 60_000;

/**
 * For a start: photos that were sent, or given up, would otherwise fill the phone. Pages hold those of today, and
 * whoever still has another says so.
 */
export const deleteOldPhotos = async (isNeeded: (name: string) => boolean): Promise<void> => {
  const folders = PHOTO_MAKERS.map((name) => new Directory(Paths.cache, name));
  const entries = [Paths.cache, ...folders].flatMap((folder) =>
    folder.exists ? folder.list() : [],
  );
  for (const entry of entries) {
    const isPhoto = entry instanceof File && /^(jpe?g|png|heic)$/.test(extensionOf(entry.uri));
    if (!isPhoto || NOBODYS.test(entry.name) || isNeeded(entry.name)) continue;
    const changedAt = entry.info().modificationTime ?? Date.now();
    try {
      if (Date.now() - changedAt > A_DAY) entry.delete();
    } catch {
      // The next start tries again.
    }
  }
};

const pictureExtension = (mimeType: string) =>
  [
    { type: /png/, extension: 'png' },
    { type: /jpe?g/, extension: 'jpg' },
    { type: /hei[cf]/, extension: 'heic' },
  ].find(({ type }) => type.test(mimeType))?.extension;

/** A photo that the server sends in another format than its name says opens only when renamed. */
const withRealExtension = (file: File, mimeType: string) => {
  const real = pictureExtension(mimeType);
  const named = extensionOf(file.uri).replace('jpeg', 'jpg');
  if (real && real !== named) {
    const renamed = new File(file.uri.replace(/(\.[^./]*)?$/, `.${real}`));
    if (renamed.exists) renamed.delete();
    file.moveSync(renamed);
  }
  return file;
};

const saveToPictures = async (uri: string) => {
  const { Album, requestPermissionsAsync } = await import('expo-media-library');
  // Since version 11 an app may add pictures without asking.
  const mayAdd = Number(Platform.Version) >= 30 || (await requestPermissionsAsync(true)).granted;
  if (!mayAdd) throw new Error('The app may not save photos.');
  // Without an album it would lie among the camera's photos.
  await Album.create('Dorvik', [uri]);
  return true;
};

/**
 * Android lets apps have neither Download nor the folder above it, where its dialog would begin. Expo's newer half would
 * crash with a folder to start in, where Android ends the activity behind the dialog.
 */
const pickFolder = async () => {
  const { StorageAccessFramework: folders } = await import('expo-file-system/legacy');
  const start = folders.getUriForDirectoryInRoot('Documents');
  const answer = await folders.requestDirectoryPermissionsAsync(start);
  return answer.granted ? new Directory(answer.directoryUri) : null;
};

/** Android's own dialog asks for the folder. A name that is taken there gets a number. */
const saveToChosenFolder = async (file: File, fileName: string, mimeType: string) => {
  const bytes = await file.bytes();
  const folder = await pickFolder();
  if (!folder) return false;
  const saved = folder.createFile(safeFileName(fileName), mimeType);
  try {
    await saved.write(bytes);
  } catch (error) {
    saved.delete();
    throw error;
  }
  return true;
};

/**
 * Hands a file over to the person: on iOS a document is shown, and any other file goes to the share sheet; on Android
 * into the pictures or, for other files, where they choose. False when they chose no place.
 */
export const saveForUser = async (request: FileToSave): Promise<boolean> => {
  const { source, fileName, mimeType, onProgress } = request;
  const file = newFile(fileName, 'cache');
  if (isWebAddress(source)) {
    const realType = await download(source, file, onProgress);
    if (Platform.OS === 'ios' && mimeType.startsWith('image/')) withRealExtension(file, realType);
  } else {
    if (file.exists) file.delete();
    fileAt(source).copySync(file);
  }
  if (Platform.OS === 'ios') {
    // The preview has the share sheet behind a button of its own.
    if (mimeType === 'application/pdf') await file.preview();
    // Its name says what it is. Told the type too, Expo's half would add another ending.
    else await shareFile(file.uri);
    return true;
  }
  try {
    return mimeType.startsWith('image/')
      ? await saveToPictures(file.uri)
      : await saveToChosenFolder(file, fileName, mimeType);
  } finally {
    file.delete();
  }
};
