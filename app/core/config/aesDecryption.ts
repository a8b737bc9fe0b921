import { ecb } from '@noble/ciphers/aes.js';

import { writeError } from '@/core/logging/developerConsole';

import { buildSetting } from './buildSettings';

const bytesFromBase64 = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

const isProduction = ['prd', 'production'].includes(buildSetting('ENVIRONMENT'));
const keyText = buildSetting(isProduction ? 'CONFIG_AES_KEY_PRODUCTION' : 'CONFIG_AES_KEY_OTHER');

/** The plain text of an encrypted build setting; empty where there is none or it cannot be read. */
export const aesDecryption = (value: string): string => {
  // Those that the app can't do without are there: no build goes without them.
  if (!value) return '';
  try {
    const bytes = ecb(bytesFromBase64(keyText)).decrypt(bytesFromBase64(value));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch (error) {
    writeError('Cannot decrypt a build setting:', error);
    return '';
  }
};
