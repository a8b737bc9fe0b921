import type * as Phone from './otherWindows';
import { ENTRY } from './secureStorage.web';

export const canHaveOthers: typeof Phone.canHaveOthers = true;

export const followSecrets: typeof Phone.followSecrets = (onChange) => {
  const look = ({ key }: StorageEvent) => {
    // Without a key, the whole storage was cleared.
    if (key === null || key === ENTRY) onChange(false);
  };
  const comeBack = ({ persisted }: PageTransitionEvent) => {
    if (!persisted) return;
    // Somebody left it before it could begin anew, and it still hides what it showed.
    if (document.documentElement.hidden) window.location.reload();
    else onChange(true);
  };
  window.addEventListener('storage', look);
  window.addEventListener('pageshow', comeBack);
  return () => {
    window.removeEventListener('storage', look);
    window.removeEventListener('pageshow', comeBack);
  };
};

const RESTARTED = 'restarted';

export const restartWindow: typeof Phone.restartWindow = (isTold) => {
  // This storage is the window's own.
  if (isTold) sessionStorage.setItem(RESTARTED, 'true');
  // What it shows would stay until the new page is there, however long the network takes.
  document.documentElement.hidden = true;
  window.location.reload();
};

export const wasRestarted: typeof Phone.wasRestarted = () => {
  const isTold = sessionStorage.getItem(RESTARTED) !== null;
  sessionStorage.removeItem(RESTARTED);
  return isTold;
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
