import { isRecord, readJson } from '../outside/shared/records';
import type * as Phone from './otherWindows';
import { ENTRY } from './secureStorage.web';

const holds = (entry: string | null, key: string) => {
  const values = readJson(entry ?? '', null);
  return isRecord(values) && key in values;
};

export const followSecretRemoval: typeof Phone.followSecretRemoval = (key, onRemoved) => {
  const look = ({ key: entry, oldValue, newValue }: StorageEvent) => {
    // Without an entry, the whole storage was cleared.
    if (entry === null || (entry === ENTRY && holds(oldValue, key) && !holds(newValue, key)))
      onRemoved();
  };
  window.addEventListener('storage', look);
  return () => window.removeEventListener('storage', look);
};

export const oneWindowAtATime: typeof Phone.oneWindowAtATime = (name, step) =>
  // Older browsers, and pages without HTTPS, have no locks.
  navigator.locks ? navigator.locks.request(name, step) : step();

export const claimForWindow: typeof Phone.claimForWindow = (name) =>
  new Promise((resolve, reject) => {
    if (!navigator.locks) return resolve(() => {});
    // A window that is closed lets go by itself.
    navigator.locks
      .request(name, { ifAvailable: true }, (lock) =>
        lock ? new Promise<void>((letGo) => resolve(letGo)) : resolve(undefined),
      )
      .catch(reject);
  });
