import { onReset } from './service';

/** What the back-end is told to do wrong, so that the app can be seen to recover. */
export type Failure = {
  method?: string;
  /** A path, in which "*" stands for anything. */
  path: string;
  /** How many requests it hits; every one where none is given. */
  times?: number;
  delay?: number;
  /** Closes the connection without an answer, as a lost network does. */
  noAnswer?: boolean;
  status?: number;
  body?: unknown;
};

let failures: Failure[] = [];
onReset(() => {
  failures = [];
});

export const addFailure = (failure: Failure) => failures.push({ ...failure });
export const clearFailures = () => {
  failures = [];
};

const fits = (pattern: string, path: string) =>
  new RegExp(
    `^${pattern
      .split('*')
      .map((text) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  ).test(path);

/** The failure that hits this request; one of its times is used up. */
export const takeFailure = (method: string, path: string): Failure | undefined => {
  const failure = failures.find(
    (each) => (each.method ?? method) === method && fits(each.path, path) && (each.times ?? 1) > 0,
  );
  if (failure?.times !== undefined) failure.times -= 1;
  return failure;
};
