type Listener<Value> = (value: Value) => void;

/** Hands values to its listeners; what comes before there is one waits for the first. */
export const createQueue = <Value>() => {
  /** Each with its latest begin: the app's next window may listen with the same function before the last one ends. */
  const listeners = new Map<Listener<Value>, object>();
  let waiting: Value[] = [];
  return {
    send: (value: Value) => {
      if (listeners.size === 0) waiting.push(value);
      listeners.forEach((_begin, listener) => listener(value));
    },
    listen: (listener: Listener<Value>) => {
      const begin = {};
      listeners.set(listener, begin);
      const missed = waiting;
      waiting = [];
      missed.forEach((value) => listener(value));
      return () => {
        if (listeners.get(listener) === begin) listeners.delete(listener);
      };
    },
  };
};
