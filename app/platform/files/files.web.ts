import { download } from './download.web';
import { isWebAddress, safeFileName } from './fileNames';
import type * as Phone from './files';
import { offerDownload } from './offerDownload.web';
import {
  deleteAllBlobs,
  deleteBlob,
  deleteOldKept,
  holdBlob,
  keepBlob,
  readBlob,
} from '../camera/photoDatabase.web';
import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';
import { openLink } from '../sharing/sharing';

export const readBytes: typeof Phone.readBytes = async (uri) =>
  new Uint8Array(await (await readBlob(uri)).arrayBuffer());

const dataAddress = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error ?? new Error('The file cannot be read.'));
    reader.readAsDataURL(blob);
  });

export const readBase64: typeof Phone.readBase64 = async (uri) =>
  (await dataAddress(await readBlob(uri))).replace(/^data:[^,]*,/, '');

export const fileSize: typeof Phone.fileSize = async (uri) => (await readBlob(uri)).size;

export const downloadToCache: typeof Phone.downloadToCache = async (url, fileName) => {
  const content = await download(url);
  return holdBlob(new File([content], safeFileName(fileName), { type: content.type }));
};

export const writeBase64File: typeof Phone.writeBase64File = async ({ fileName, base64 }) => {
  const [, type = '', content = base64] = /^data:([^;,]*)[^,]*,(.*)$/s.exec(base64) ?? [];
  const bytes = Uint8Array.from(atob(content), (character) => character.charCodeAt(0));
  return keepBlob(new File([bytes], safeFileName(fileName), { type }));
};

export const deleteFile: typeof Phone.deleteFile = deleteBlob;

export const deleteAllFiles: typeof Phone.deleteAllFiles = deleteAllBlobs;

export const deleteOldPhotos: typeof Phone.deleteOldPhotos = deleteOldKept;

/** Into the browser's downloads. */
export const saveForUser: typeof Phone.saveForUser = async ({ source, fileName, onProgress }) => {
  if (!isWebAddress(source)) {
    offerDownload(await readBlob(source), fileName);
    return true;
  }
  try {
    offerDownload(await download(source, onProgress), fileName);
  } catch (error) {
    // A server that lets no page read its files still sends them to a tab.
    if (!(error instanceof TypeError)) throw error;
    // One that cannot be reached fails in the same way, but this too.
    await withinTime(REQUEST_TIME_LIMIT, (signal) =>
      fetch(source, { method: 'HEAD', mode: 'no-cors', signal }),
    );
    await openLink(source);
  }
  return true;
};
