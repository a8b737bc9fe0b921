import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';

import { endWith, run, step } from './commands';
import { findBrowser } from './browser';
import { buildForWeb, serveFolder } from './webBuild';

const webFolder = resolve('dist/web');

/** All of them, or those whose name holds the word given to the command. */
const journeyFiles = () =>
  readdirSync('e2e', { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.journey.ts') && name.includes(process.argv[2] ?? ''))
    .map((name) => `e2e/${name}`);

const journeys = async () => {
  const app = await serveFolder(webFolder);
  const result = await run(
    'npx',
    [
      'tsx',
      '--test',
      '--test-reporter=spec',
      `--test-concurrency=${Math.max(1, availableParallelism() - 2)}`,
      ...journeyFiles(),
    ],
    { env: { APP_ADDRESS: app.address, CHROMIUM_PATH: findBrowser() }, show: true },
  );
  app.stop();
  return result;
};

const test = async () => {
  findBrowser();
  const checks = await Promise.all([
    step('formatting', run('npx', ['prettier', '--check', '.'])),
    step('lint', run('npx', ['eslint', '.', '--max-warnings', '0'])),
    step('types', run('npx', ['tsc', '--noEmit'])),
    step('web build', buildForWeb(webFolder)),
  ]);
  const units = await step('unit tests', run('npx', ['jest'], { show: true }));
  const phones = await step('the walk on phones', run('npm', ['run', 'walk'], { show: true }));
  const walks = checks[3] && (await step('journeys', journeys()));
  if (![...checks, units, phones, walks].every(Boolean)) process.exitCode = 1;
};

test().catch(endWith);
