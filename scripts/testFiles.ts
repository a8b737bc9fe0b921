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
  return [positionals, values.title] as const;
};

/** A guess at how long a file takes: a line of the walk on phones is a whole visit, one of a journey a step. */
const weightOf = (file: string) =>
  statSync(file).size * (/\.walk\.ts$|\/phones\//.test(file) ? 8 : 1);

/** Those in `e2e` whose path holds one of the words, or all. No long one is left for last. */
export const testFiles = (kind: RegExp, words: string[] = []) => {
  const all = namesBelow('e2e').filter((name) => kind.test(name));
  const unknown = words.find((word) => !all.some((name) => name.includes(word)));
  if (unknown) throw new Error(`No file's path holds "${unknown}".`);
  return all
    .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
    .map((name) => `e2e/${name}`)
    .sort((one, other) => weightOf(other) - weightOf(one));
};

/** Runs them side by side in this order; Node's own command would sort them by name. */
export const runTestFiles = async (files: string[], titles?: string): Promise<Result> => {
  const started = Date.now();
  let passed = 0;
  let failed = 0;
  const tests = run({ files, concurrency: availableParallelism(), testNamePatterns: titles });
  // Those with other titles pass too, as skipped. Newer Nodes have a file pass in their place.
  tests.on('test:pass', ({ name, skip }) => (passed += skip || files.includes(name) ? 0 : 1));
  tests.on('test:fail', () => (failed += 1));
  await pipeline(tests, new spec(), process.stdout, { end: false });
  return {
    succeeded: passed > 0 && failed === 0,
    output: passed + failed > 0 ? '' : 'No test has that title.',
    seconds: Math.round((Date.now() - started) / 1000),
  };
};
