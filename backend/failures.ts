import { onReset } from './service';

/** What the back-end is told to do wrong, so that the app can be seen to recover. */
export type Failure = {
  method?: string;
  /** A path, in which "*" stands for anything. */
  path: string;
  /** How many requests it hits; every one where none is given. */
  times?: number;
  delay?: number;
  /** Holds the request until the failure is taken back; then it goes on. */
  hang?: boolean;
  /** Closes the connection without an answer, as a lost network does. */
  noAnswer?: boolean;
  status?: number;
  body?: unknown;
  /** The service does its work first: it is only the reply that is late, lost or an error. */
  afterWork?: boolean;
};

type Standing = Failure & { takenBack: Promise<void>; takeBack: () => void };

let failures: Standing[] = [];
// What hangs is not let go: it would do its work on the new state.
onReset(() => {
  failures = [];
});

export const addFailure = (failure: Failure) => {
  let takeBack = () => {};
  const takenBack = new Promise<void>((resolve) => {
    takeBack = resolve;
  });
  failures.push({ ...failure, takenBack, takeBack });
};

/** Those that were given this very path and method, or all. */
export const clearFailures = (path?: string, method?: string) => {
  const ended = failures.filter((each) => !path || (each.path === path && each.method === method));
  ended.forEach(({ takeBack }) => takeBack());
  failures = failures.filter((each) => !ended.includes(each));
};

export const fits = (pattern: string, path: string) =>
  new RegExp(
    `^${pattern
      .split('*')
      .map((text) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  ).test(path);

/** The failure that hits this request; one of its times is used up. */
export const takeFailure = (method: string, path: string): Standing | undefined => {
  const failure = failures.find(
    (each) => (each.method ?? method) === method && fits(each.path, path) && (each.times ?? 1) > 0,
  );
  if (failure?.times !== undefined) failure.times -= 1;
  return failure;
};

/** Whether such requests have been told to wait. */
export const isHeldBack = (method: string, path: string) =>
  failures.some(
    (each) =>
      (each.hang || each.delay) && (each.method ?? method) === method && fits(each.path, path),
  );
