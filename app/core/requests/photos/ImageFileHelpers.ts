import { Logger } from '@/core/logging/Logger';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import { deleteFile } from '@/core/storage/keptFiles';
import { downloadToCache, fileSize, readBytes } from '@/platform/files/files';

import { loggableAddress } from '../httpClient';
import { S3_URL_DOMAIN_SUBSTRING } from './PhotoJournalConstants';

/** What a form needs to send the photo at this address. */
export const getImageDetails = (uri: string): ImageDetails => {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  const dot = name.lastIndexOf('.');
  return dot > 0
    ? { uri, name, type: `image/${name.slice(dot + 1)}` }
    : { uri, name: `${name}.jpeg`, type: 'image/jpeg' };
};

export const getFileSize = async (path: string): Promise<number> => {
  try {
    return await fileSize(path);
  } catch (error) {
    Logger.error(error, 'Error getting file size: ');
    return 0;
  }
};

const isStoredPhoto = (source: string) =>
  S3_URL_DOMAIN_SUBSTRING !== '' && source.includes(S3_URL_DOMAIN_SUBSTRING);

/** One name for each photo, as several may be on their way at once. */
const cacheName = (address: string) =>
  (loggableAddress(address).split('//')[1] ?? 'photo').replace(/[^\w.]+/g, '_');

const readStoredPhoto = async (address: string) => {
  const copy = await downloadToCache(address, cacheName(address));
  try {
    return await readBytes(copy);
  } finally {
    await deleteFile(copy);
  }
};

/** The bytes of a photo on the phone or in our storage; nothing where it cannot be read. */
export const readPhoto = async (source: string): Promise<Uint8Array | undefined> => {
  const isStored = isStoredPhoto(source);
  try {
    return await (isStored ? readStoredPhoto(source) : readBytes(source));
  } catch (error) {
    // A download's error can hold the whole address, and that its signature.
    if (isStored) Logger.error(new Error(loggableAddress(source)), 'Error fetching file:');
    else Logger.error(error, 'Error reading file:');
    return undefined;
  }
};

/** In pieces: a call takes only so many arguments. */
const PIECE = 0x8000;

export const convertToBase64 = async (path: string): Promise<string> => {
  const bytes = (await readPhoto(path)) ?? new Uint8Array();
  let text = '';
  for (let at = 0; at < bytes.length; at += PIECE)
    text += String.fromCharCode(...bytes.subarray(at, at + PIECE));
  return btoa(text);
};
