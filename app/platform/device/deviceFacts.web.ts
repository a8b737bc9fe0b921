import Constants from 'expo-constants';

import type * as Phone from './deviceFacts';

const browsers = [
  ['Edge', /Edg\/([\d.]+)/],
  ['Firefox', /Firefox\/([\d.]+)/],
  ['Chrome', /Chrome\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
] as const;
const systems = [
  ['Android', /Android ([\d.]+)/],
  ['iOS', /(?:iPhone )?OS ([\d_]+) like Mac/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['Linux', /Linux()/],
] as const;

const recognise = (known: readonly (readonly [string, RegExp])[]) => {
  for (const [name, pattern] of known) {
    const match = pattern.exec(navigator.userAgent);
    if (match) return { name, version: (match[1] ?? '').replaceAll('_', '.') };
  }
  return { name: 'Browser', version: '' };
};

const browser = recognise(browsers);
const system = recognise(systems);

export const deviceFacts: typeof Phone.deviceFacts = {
  brand: browser.name,
  model: browser.version,
  deviceId: browser.name,
  systemName: system.name,
  systemVersion: system.version,
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '',
  os: 'web',
  languageTag: navigator.language,
  apiLevel: 0,
};

const ENTRY = 'device_id';

export const getUniqueDeviceId: typeof Phone.getUniqueDeviceId = async () => {
  const known = localStorage.getItem(ENTRY);
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(ENTRY, id);
  return id;
};
