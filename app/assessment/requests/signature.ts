import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import { aesDecryption } from '@/core/config/aesDecryption';
import { AppConfig } from '@/core/config/AppConfig';

/** The text's signature under the assessment key, which some builds hold in double quotes. */
export const getAPIKey = (text: string): string => {
  const key = aesDecryption(AppConfig.ASSESSMENT_API_KEY).replace(/^"|"$/g, '');
  return bytesToHex(hmac(sha1, utf8ToBytes(key), utf8ToBytes(text)));
};

/** All the headers of an assessment request: its signature stands in for a sign-in. */
export const getHeaderForOBTAssessment = (text: string) => ({
  Accept: 'application/json',
  'Content-Type': 'application/json',
  app_locale: 'en',
  'x-sf-integration-auth': `sha1=${getAPIKey(text)}`,
});
