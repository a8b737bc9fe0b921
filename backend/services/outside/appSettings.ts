import { createDecipheriv } from 'node:crypto';

import { readSettings } from '../../../settings/settings';

const settings: Record<string, string> = readSettings();

/** A setting that the app is built with, as the app reads it. */
export const appSetting = (name: string) => settings[name] ?? '';

export const encryptedAppSetting = (name: string) => {
  const key = Buffer.from(appSetting('CONFIG_AES_KEY_OTHER'), 'base64');
  const decipher = createDecipheriv('aes-128-ecb', key, null);
  return decipher.update(appSetting(name), 'base64', 'utf8') + decipher.final('utf8');
};
