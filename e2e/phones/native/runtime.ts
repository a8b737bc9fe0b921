import { outside } from './outside';

type Callable = Record<string, (...values: unknown[]) => unknown>;

const callable = new Map<string, () => Callable>();

/** A script's module that the native side may call, such as AppRegistry. */
export const scripts = (name: string): Callable => {
  const module = callable.get(name);
  if (!module) throw new Error(`The scripts have not registered ${name}.`);
  return module();
};

const describe = (error: unknown) =>
  error instanceof Error ? String(error.stack ?? error) : JSON.stringify(error);

export const complainOf = (what: string, error: unknown) =>
  outside.complain(`${what}: ${describe(error)}`);

/** What a timer or a microtask throws ends the app on a phone. */
export const guarded =
  (run: (...values: unknown[]) => void, ...values: unknown[]) =>
  () => {
    try {
      run(...values);
    } catch (error) {
      complainOf('Thrown', error);
    }
  };

const FRAME = 1000 / 60;
const [WARNING, ERROR] = [2, 3];

/**
 * The app warns of an exception that it has caught and reported, as its error page does. Of errors
 * only React's warnings come this way alone: the others are exceptions as well.
 */
const isFault = (text: string, level: number) =>
  level >= ERROR ? text.startsWith('Warning: ') : level === WARNING && /\[\w*Error: /.test(text);

const intervals = new Map<number, number>();

const setInterval = (run: () => void, delay = 0, ...values: unknown[]) => {
  const round = () => {
    intervals.set(id, outside.later(round, Math.max(delay, 1)));
    guarded(run, ...values)();
  };
  const id = outside.later(round, Math.max(delay, 1));
  intervals.set(id, id);
  return id;
};

const clear = (id: number) => {
  outside.forget(intervals.get(id) ?? id);
  intervals.delete(id);
};

/** What React Native's engine has beyond the language. */
export const installRuntime = () =>
  Object.assign(globalThis, {
    setTimeout: (run: () => void, delay = 0, ...values: unknown[]) =>
      outside.later(guarded(run, ...values), delay),
    setInterval,
    clearTimeout: clear,
    clearInterval: clear,
    requestAnimationFrame: (run: (time: number) => void) =>
      outside.later(
        guarded(() => run(outside.now())),
        FRAME,
      ),
    cancelAnimationFrame: clear,
    nativePerformanceNow: outside.now,

    RN$Bridgeless: true,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$registerCallableModule: (name: string, find: () => Callable) => callable.set(name, find),
    RN$handleException: (error: unknown) => {
      complainOf('Exception', error);
      return true;
    },
    nativeLoggingHook: (text: string, level: number) => {
      if (isFault(text, level)) outside.complain(text);
    },
  });
