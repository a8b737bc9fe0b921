import { useSyncExternalStore } from 'react';

/** A value that is changed from outside of components, and drawn by them. */
export const createState = <Value>(initial: Value) => {
  let value = initial;
  const listeners = new Set<() => void>();
  const get = () => value;
  const listen = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  return {
    get,
    listen,
    set: (next: Value) => {
      if (Object.is(next, value)) return;
      value = next;
      listeners.forEach((listener) => listener());
    },
    use: () => useSyncExternalStore(listen, get, get),
  };
};
