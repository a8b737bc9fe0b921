/*
 * Hands out signed addresses for photos and serves the uploads and downloads made with them. A
 * signed-in person asks for addresses by key, and each key is checked first. The /photos routes
 * need no session: the signature in the query stands for it, so the address alone is enough to use
 * them.
 */
import { isSigned, isStored, readPhoto, signedAddress, storePhoto } from '../photoStorage';
import type { Person } from '../people';
import { textsIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Call, Service } from '../service';
import { signedIn } from '../sessions';
import { patientOf } from '../treatments';

/**
 * For images/treatments/T1/front.jpg the id is T1, and patientOf is called with it only for its
 * refusal, as the result is dropped.
 */
const checkKey = (person: Person, key: string) => {
  const treatmentId = /^images\/treatments\/([^/]+)\/./.exec(key)?.[1];
  if (!key.startsWith('images/') || key.includes('..')) refuse(400, `${key} is not a photo's key`);
  if (treatmentId) patientOf(person, treatmentId);
};

const checkSignature = ({ method, params, query }: Call) => {
  const { key = '' } = params;
  if (!isSigned(method, key, query)) refuse(403, 'SignatureDoesNotMatch');
  return key;
};

/** How the pictures begin that phones take: JPEG, PNG, WebP, HEIC. */
const isPicture = (bytes: Buffer) =>
  bytes.subarray(0, 3).toString('hex') === 'ffd8ff' ||
  bytes.subarray(1, 4).toString() === 'PNG' ||
  bytes.subarray(8, 12).toString() === 'WEBP' ||
  bytes.subarray(4, 8).toString() === 'ftyp';

export const service: Service = {
  routes: {
    // A key that is taken gets no upload address unless its photo may be replaced.
    'POST /control-panel/v1/media/v2/presign': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      const keys = textsIn(fields, 'keys');
      keys.forEach((key) => checkKey(person, key));
      // If a is stored and b is not, put lists only b while get lists both, unless
      // override_if_exists is true.
      const free = keys.filter((key) => fields.override_if_exists === true || !isStored(key));
      return {
        body: {
          put: Object.fromEntries(free.map((key) => [key, signedAddress('PUT', key)])),
          get: Object.fromEntries(keys.map((key) => [key, signedAddress('GET', key)])),
        },
      };
    }),
    'PUT /photos/*key': (call) => {
      const key = checkSignature(call);
      const { body, headers } = call;
      if (headers['content-type'] !== 'image/jpeg') refuse(403, 'The type must be image/jpeg');
      // The Buffer test comes first because isPicture slices bytes, which another kind of body may
      // not allow.
      if (!Buffer.isBuffer(body) || !isPicture(body)) return refuse(400, 'This is no picture');
      storePhoto(key, { bytes: body, type: 'image/jpeg' });
      return {};
    },
    'GET /photos/*key': (call) => {
      // The signature is checked before the photo is looked up, so a bad one gives 403 whether or
      // not the key exists.
      const photo = readPhoto(checkSignature(call)) ?? refuse(404, 'NoSuchKey');
      return { body: photo.bytes, headers: { 'content-type': photo.type } };
    },
  },
};
