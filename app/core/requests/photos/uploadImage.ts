import { Logger } from '@/core/logging/Logger';
import type { UploadedKey } from '@/core/records/PhotoRecords';
import { fieldOf, isRecord, textOr } from '@/core/records/readRecord';
import { FETCH_PRESIGNED_URL_FAIL, FETCH_PRESIGNED_URL_SUCCESS } from '@/core/store/ActionTypes';

import { apiCall, isErrorRecord } from '../apiCall';
import { loggableAddress, sendHttp } from '../httpClient';
import { currentSession } from '../session/session';
import { readPhoto } from './ImageFileHelpers';

/** Addresses by storage key. */
type PresignedAddresses = {
  put: Readonly<Record<string, unknown>>;
  get: Readonly<Record<string, unknown>>;
};

const addressesIn = (value: unknown) => (isRecord(value) ? value : {});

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
    (body): PresignedAddresses => ({
      put: addressesIn(fieldOf(body, 'put')),
      get: addressesIn(fieldOf(body, 'get')),
    }),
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
 * addresses has its own alert; of any other failure only `onRefused` hears.
 */
export const uploadImage = async (
  files: Readonly<Record<string, string>>,
  override = false,
  onRefused?: () => void,
): Promise<readonly UploadedKey[]> => {
  const session = currentSession();
  const addresses = await getPresignedUrl(Object.keys(files), override);
  if (!addresses || isErrorRecord(addresses)) return [];
  const uploads = await Promise.all(
    Object.entries(files).map(async ([s3Key, file]): Promise<UploadedKey | undefined> => {
      const target = addresses.put[s3Key];
      if (typeof target !== 'string' || !(await uploadToS3(target, file))) return undefined;
      return { s3Key, signedUrl: textOr(addresses.get[s3Key], '') };
    }),
  );
  // Whoever is signed in now must not be given the photos.
  if (session !== currentSession()) return [];
  const uploaded = uploads.filter((upload) => upload !== undefined);
  if (uploaded.length === uploads.length) return uploaded;
  onRefused?.();
  return [];
};
