import { outside } from './outside';

type Done = (error: null, result?: unknown) => void;

const values = new Map(Object.entries(outside.stored));

const answering =
  <Request>(work: (request: Request) => unknown) =>
  (request: Request, done: Done) =>
    outside.soon(() => done(null, work(request)));
const answeringAll = (work: () => unknown) => (done: Done) =>
  outside.soon(() => done(null, work()));

export const keptUnder = (key: string) => values.get(key);

/** Where the app keeps what it need not hide. */
export const keyValueStorage = {
  multiGet: answering((keys: string[]) => keys.map((key) => [key, values.get(key) ?? null])),
  multiSet: answering((pairs: [string, string][]) =>
    pairs.forEach(([key, value]) => values.set(key, value)),
  ),
  multiRemove: answering((keys: string[]) => keys.forEach((key) => values.delete(key))),
  getAllKeys: answeringAll(() => [...values.keys()]),
  clear: answeringAll(() => values.clear()),
};
