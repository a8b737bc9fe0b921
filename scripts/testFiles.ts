import { statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { pipeline } from 'node:stream/promises';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { parseArgs } from 'node:util';

import type { Result } from './commands';
import { namesBelow } from './files';

/** Which tests a command was asked for: by words in their files' paths, and after `-t` by one in their titles. */
export const askedFor = () => {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { title: { type: 'string', short: 't' } },
  });
  return [positionals.join('|') || undefined, values.title] as const;
};

/** A guess at how long a file takes: a line of the walk on phones is a whole visit, one of a journey a step. */
const weightOf = (file: string) =>
  statSync(file).size * (/\.walk\.ts$|\/phones\//.test(file) ? 8 : 1);

/** Those in `e2e` whose path holds one of the words, which "|" parts. No long one is left for last. */
export const testFiles = (kind: RegExp, words = '') =>
  namesBelow('e2e')
    .filter((name) => kind.test(name) && name.search(words) >= 0)
    .map((name) => `e2e/${name}`)
    .sort((one, other) => weightOf(other) - weightOf(one));

/** Runs them side by side in this order; Node's own command would sort them by name. */
export const runTestFiles = async (files: string[], titles?: string): Promise<Result> => {
  const started = Date.now();
  if (files.length === 0) return { succeeded: false, output: 'No file has that name.', seconds: 0 };

  let succeeded = true;
  const tests = run({ files, concurrency: availableParallelism(), testNamePatterns: titles });
  tests.on('test:fail', () => (succeeded = false));
  await pipeline(tests, new spec(), process.stdout, { end: false });
  return { succeeded, output: '', seconds: Math.round((Date.now() - started) / 1000) };
};
