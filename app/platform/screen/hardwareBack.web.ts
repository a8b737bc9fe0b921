import type * as Phone from './hardwareBack';

/** Older browsers cannot say which entry of their history they show. */
const entryShown = (): string | undefined => window.navigation?.currentEntry?.key;

export const onHardwareBack: typeof Phone.onHardwareBack = (listener) => {
  // A second entry for the same screen: Back takes this one first. Whoever closes the page by opening
  // another screen leaves it behind, because going back here could undo what has begun meanwhile.
  const below = entryShown();
  window.history.pushState(window.history.state, '');
  const own = entryShown();
  window.addEventListener('popstate', listener);
  return {
    press: () => {
      if (!below || entryShown() !== own) return listener();
      // Past the addresses that the page went to, which have entries too.
      window.navigation.traverseTo(below).committed?.catch(listener);
    },
    stop: () => window.removeEventListener('popstate', listener),
  };
};
