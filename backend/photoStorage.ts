import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import { now } from './clock';
import { onReset } from './service';

type StoredPhoto = { bytes: Buffer; type: string };

/** Photos that were there before are drawn when somebody looks at them. */
let photos = new Map<string, StoredPhoto | (() => StoredPhoto)>();
onReset(() => {
  photos = new Map();
});

export const storePhoto = (key: string, photo: StoredPhoto | (() => StoredPhoto)) =>
  photos.set(key, photo);
export const isStored = (key: string) => photos.has(key);

export const readPhoto = (key: string): StoredPhoto | undefined => {
  const found = photos.get(key);
  if (typeof found !== 'function') return found;
  const drawn = found();
  photos.set(key, drawn);
  return drawn;
};

const signingKey = randomBytes(32);
const oneDay = 24 * 60 * 60 * 1000;

const sign = (method: string, key: string, expires: string) =>
  createHmac('sha256', signingKey).update(`${method}\n${key}\n${expires}`).digest('hex');

/** An address that lets whoever has it read, or write, this one photo for a day. */
export const signedAddress = (method: 'GET' | 'PUT', key: string) => {
  const expires = String(now() + oneDay);
  const path = key.split('/').map(encodeURIComponent).join('/');
  return `{backend}/photos/${path}?expires=${expires}&signature=${sign(method, key, expires)}`;
};

export const isSigned = (method: string, key: string, query: URLSearchParams) => {
  const expires = query.get('expires') ?? '';
  const expected = Buffer.from(sign(method, key, expires));
  const given = Buffer.from(query.get('signature') ?? '');
  return (
    Number(expires) > now() && given.length === expected.length && timingSafeEqual(given, expected)
  );
};
