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
    if (document.documentElement.hidden) return window.location.reload();
    // Another window may have taken up what was under way here.
    if (hasLeftClaims) restartWindow(false);
    onChange(true);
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

/** What lets go of each name that this page has or waits for. */
const claims = new Set<() => void>();
let hasLeftClaims = false;

// Until version 26, Safari keeps them for a page that people have left by a link, and the next page would wait for good.
// Others drop that page once another one asks, and else its Back goes on with what was under way.
window.addEventListener('pagehide', () => {
  const isSafari = 'GestureEvent' in window;
  if (!isSafari) return;
  hasLeftClaims ||= claims.size > 0;
  claims.forEach((letGo) => letGo());
});

const claim = (name: string, isPatient: boolean) =>
  new Promise<(() => void) | undefined>((resolve, reject) => {
    const waiting = new AbortController();
    let free = () => {};
    const letGo = () => {
      claims.delete(letGo);
      waiting.abort();
      free();
    };
    claims.add(letGo);
    navigator.locks
      .request(name, isPatient ? { signal: waiting.signal } : { ifAvailable: true }, (lock) => {
        resolve(lock ? letGo : undefined);
        if (lock) return new Promise<void>((end) => (free = end));
        letGo();
      })
      .catch((error: unknown) => waiting.signal.aborted || reject(error));
  });

export const oneWindowAtATime: typeof Phone.oneWindowAtATime = async (name, step) => {
  // Older browsers, and pages without HTTPS, have no locks.
  const letGo = navigator.locks && (await claim(name, true));
  try {
    return await step();
  } finally {
    letGo?.();
  }
};

export const claimForWindow: typeof Phone.claimForWindow = async (name) =>
  // A window that is closed lets go by itself.
  navigator.locks ? claim(name, false) : () => {};
