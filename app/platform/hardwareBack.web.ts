import type * as Phone from './hardwareBack';

export const onHardwareBack: typeof Phone.onHardwareBack = (listener) => {
  // A second entry for the same screen: Back takes this one first. Whoever closes the page in another
  // way leaves it behind, because going back here could undo a navigation that has begun meanwhile.
  window.history.pushState(window.history.state, '');
  window.addEventListener('popstate', listener);
  return () => window.removeEventListener('popstate', listener);
};
