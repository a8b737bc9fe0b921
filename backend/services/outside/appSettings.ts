import { decrypted, readSettings } from '../../../settings/settings';

const settings: Record<string, string> = readSettings();

/** A setting that the app is built with, as the app reads it. */
export const appSetting = (name: string) => settings[name] ?? '';

export const encryptedAppSetting = (name: string) => decrypted(settings, name);
