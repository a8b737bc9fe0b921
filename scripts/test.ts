import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { run as runTests } from 'node:test';
import { spec } from 'node:test/reporters';

import { findBrowser } from './browser';
import { endWith, run, step } from './commands';
import type { Result } from './commands';
import { buildForWeb, serveFolder } from './webBuild';

const webFolder = resolve('dist/web');

/** A guess at how long a file takes: a line of the walk is a whole visit, one of a journey a step. */
const weightOf = (file: string) => statSync(file).size * (file.endsWith('.walk.ts') ? 8 : 1);

/** All of them, or those whose name holds the word given to the command. No long one is left for last. */
const journeyFiles = () =>
  readdirSync('e2e', { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(journey|walk)\.ts$/.test(name) && name.includes(process.argv[2] ?? ''))
    .map((name) => `e2e/${name}`)
    .sort((one, other) => weightOf(other) - weightOf(one));

const journeys = async (browser: string): Promise<Result> => {
  const started = Date.now();
  const files = journeyFiles();
  if (files.length === 0)
    return { succeeded: false, output: 'No journey has that name.', seconds: 0 };

  const app = await serveFolder(webFolder);
  Object.assign(process.env, { APP_ADDRESS: app.address, CHROMIUM_PATH: browser });
  let succeeded = true;
  // Node's own command would sort the files by name.
  const tests = runTests({ files, concurrency: availableParallelism() });
  tests.on('test:fail', () => (succeeded = false));
  await pipeline(tests, new spec(), process.stdout, { end: false });
  app.stop();
  return { succeeded, output: '', seconds: Math.round((Date.now() - started) / 1000) };
};

/** These fill all cores, so they take turns. */
const buildAndJest = async () => ({
  isBuilt: await step('web build', buildForWeb(webFolder)),
  units: await step('unit tests', run('npx', ['jest'], { show: true })),
  phones: await step('the walk on phones', run('npm', ['run', 'walk'], { show: true })),
});

const test = async () => {
  const [browser, { isBuilt, units, phones }, ...checks] = await Promise.all([
    findBrowser(),
    buildAndJest(),
    step('formatting', run('npx', ['prettier', '--check', '.'])),
    step('lint', run('npx', ['eslint', '.', '--max-warnings', '0'])),
    step('types', run('npx', ['tsc', '--noEmit'])),
  ]);
  const walks = isBuilt && (await step('journeys', journeys(browser)));
  if (![...checks, units, phones, walks].every(Boolean)) process.exitCode = 1;
};

test().catch(endWith);
