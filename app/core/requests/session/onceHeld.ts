import type { AuthState } from '@/core/store/slices/auth';
import { store } from '@/core/store/store';

import { currentSession } from './session';

/**
 * What the store comes to hold of this person, whichever request brings it. Nothing comes for somebody who
 * has left.
 */
export const onceHeld = <Value>(read: (auth: AuthState) => Value | undefined) => {
  const session = currentSession();
  return new Promise<Value | undefined>((resolve) => {
    let stop = () => {};
    const look = () => {
      const value = session === currentSession() ? read(store.getState().auth) : undefined;
      if (value === undefined && session === currentSession()) return;
      stop();
      resolve(value);
    };
    stop = store.subscribe(look);
    look();
  });
};
