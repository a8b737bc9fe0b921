type Listener<Value> = (value: Value) => void;

/** Hands values to its listeners; what comes before there is one waits for the first. */
export const createQueue = <Value>() => {
  const listeners = new Set<Listener<Value>>();
  let waiting: Value[] = [];
  return {
    send: (value: Value) => {
      if (listeners.size === 0) waiting.push(value);
      listeners.forEach((listener) => listener(value));
    },
    listen: (listener: Listener<Value>) => {
      listeners.add(listener);
      const missed = waiting;
      waiting = [];
      missed.forEach((value) => listener(value));
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
