import { createCipheriv } from 'node:crypto';

import type * as Config from './AppConfig';
import type * as Decryption from './aesDecryption';

jest.mock('@/core/logging/developerConsole');

const key = 'sixteen letters!';
const otherKey = 'another 16 long.';
const encrypted = (text: string | Buffer, withKey = key) => {
  const cipher = createCipheriv('aes-128-ecb', withKey, null);
  return Buffer.concat([cipher.update(text), cipher.final()]).toString('base64');
};

/** The modules as a build with these settings would load them. */
const builtWith = (settings: Record<string, string>) => {
  jest.resetModules();
  const all: Record<string, string> = {
    CONFIG_AES_KEY_PRODUCTION: Buffer.from(otherKey).toString('base64'),
    CONFIG_AES_KEY_OTHER: Buffer.from(key).toString('base64'),
    ...settings,
  };
  jest.doMock('./buildSettings', () => ({ buildSetting: (name: string) => all[name] ?? '' }));
  const { aesDecryption } = jest.requireActual<typeof Decryption>('./aesDecryption');
  return { aesDecryption, ...jest.requireActual<typeof Config>('./AppConfig') };
};

test('a setting is decrypted with the key of its environment', () => {
  // Fixed, so that a change of the cipher on both sides shows: made with openssl enc -aes-128-ecb.
  const fixed = 'Pfmp3hOuhDnFtxVapzOtTddioi6eat0eyX2+T2DZLoc=';
  expect(builtWith({ ENVIRONMENT: 'stg' }).aesDecryption(fixed)).toBe('https://key@example.com/1');
  for (const ENVIRONMENT of ['prd', 'production'])
    expect(builtWith({ ENVIRONMENT }).aesDecryption(encrypted('ปลอดภัย', otherKey))).toBe('ปลอดภัย');
});

test.each([
  ['none', ''],
  ['no base64', '%%%'],
  ['another key', encrypted('text', otherKey)],
  ['no UTF-8', encrypted(Buffer.from([0xff, 0xfe]))],
])('a setting that cannot be decrypted is empty: %s', (_name, value) => {
  expect(builtWith({ ENVIRONMENT: 'dev' }).aesDecryption(value)).toBe('');
});

test('a switch is on for "true" alone, and only "dev" is the developers\' build', () => {
  const flagsOf = (ENVIRONMENT: string, ENABLE_LOG: string) => {
    const { AppConfig } = builtWith({ ENVIRONMENT, ENABLE_LOG });
    return [AppConfig.IS_DEV, AppConfig.DEBUG];
  };
  expect(flagsOf('dev', 'true')).toEqual([true, true]);
  expect(flagsOf('stg', 'TRUE')).toEqual([false, false]);
  expect(flagsOf('prd', '1')).toEqual([false, false]);
});
