import { Logger } from '@/core/logging/Logger';
import type { UploadedKey } from '@/core/records/PhotoRecords';
import { needed, recordReader, tableReader, text } from '@/core/records/recordReader';
import { FETCH_PRESIGNED_URL_FAIL, FETCH_PRESIGNED_URL_SUCCESS } from '@/core/store/ActionTypes';
import { whileAwake } from '@/platform/device/keepAwake';

import { apiCall } from '../apiCall';
import { isErrorRecord } from '../errorRecord';
import { loggableAddress, sendHttp } from '../httpClient';
import { currentSession } from '../session/session';
import { readPhoto } from './ImageFileHelpers';

/** By storage key. */
const addresses = needed(tableReader(text), {});
const readAddresses = recordReader('PresignedAddresses', { put: addresses, get: addresses });

export const getPresignedUrl = (keys: readonly string[], override = false) =>
  apiCall(
    {
      API_CALL: {
        method: 'POST',
        data: { keys, ...(override && { override_if_exists: true }) },
      },
      TYPES: { successType: FETCH_PRESIGNED_URL_SUCCESS, failureType: FETCH_PRESIGNED_URL_FAIL },
      url: '/media/v2/presign',
    },
    readAddresses,
  );

/** Puts a photo's bytes at a pre-signed address; gives the address, or nothing when it failed. */
export const uploadToS3 = async (address: string, file: string): Promise<string | undefined> => {
  const bytes = await readPhoto(file);
  if (!bytes?.length) return undefined;
  let reason = 'no answer';
  try {
    const { status } = await sendHttp({
      method: 'PUT',
      url: address,
      headers: { 'Content-Type': 'image/jpeg' },
      body: bytes,
    });
    if (status >= 200 && status <= 299) return address;
    reason = String(status);
  } catch {
    // Reported below: the error itself can hold the signed address.
  }
  Logger.error(new Error(`PUT ${loggableAddress(address)}: ${reason}`), 'An error occurred:');
  return undefined;
};

/**
 * Uploads photos, given by storage key: each a file or the address of a stored photo. Gives the
 * uploaded keys in the order of `files`, or none at all when one of them failed. A failed request for
 * addresses has its own alert; of any other failure only `onRefused` hears, with those keys that were uploaded.
 */
export const uploadImage = async (
  files: Readonly<Record<string, string>>,
  override = false,
  onRefused?: (stored: readonly UploadedKey[]) => void,
): Promise<readonly UploadedKey[]> => {
  const session = currentSession();
  const presigned = await getPresignedUrl(Object.keys(files), override);
  if (!presigned || isErrorRecord(presigned)) return [];
  const uploads = await whileAwake(() =>
    Promise.all(
      Object.entries(files).map(async ([s3Key, file]): Promise<UploadedKey | undefined> => {
        const target = presigned.put[s3Key];
        if (!target || !(await uploadToS3(target, file))) return undefined;
        return { s3Key, signedUrl: presigned.get[s3Key] ?? '' };
      }),
    ),
  );
  // Whoever is signed in now must not be given the photos.
  if (session !== currentSession()) return [];
  const uploaded = uploads.filter((upload) => upload !== undefined);
  if (uploaded.length === uploads.length) return uploaded;
  onRefused?.(uploaded);
  return [];
};
