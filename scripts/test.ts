import { setImmediate as aMoment } from 'node:timers/promises';

import { findBrowser } from './browser';
import { buildForJourneys, runJourneys } from './browserJourneys';
import { endWith, run, step } from './commands';
import { buildForPhones, walkOnPhones } from './phoneWalk';

/**
 * Loads most of what the unit tests share. On a new machine it is compiled once here, beside the builds,
 * and not by every worker for itself.
 */
const compileForUnitTests = () =>
  run('npx', ['jest', '--runInBand', 'app/shell/navigators/navigators.test.tsx']);

/** These fill all cores, so they take turns; of the two builds each leaves many idle. */
const buildAndWalk = async () => {
  const [isBuilt, hasBundles] = await Promise.all([
    step('web build', buildForJourneys()),
    step("the phones' bundles", buildForPhones()),
    compileForUnitTests(),
  ]);
  return {
    isBuilt,
    units: await step('unit tests', run('npx', ['jest'], { show: true })),
    phones: hasBundles && (await step('the walk on phones', walkOnPhones())),
  };
};

const test = async () => {
  const foundOrInstalled = findBrowser();
  // Where there is none to be had it fails at once, before all else has begun.
  await Promise.race([foundOrInstalled, aMoment()]);
  const [browser, { isBuilt, units, phones }, ...checks] = await Promise.all([
    foundOrInstalled,
    buildAndWalk(),
    step('formatting', run('npx', ['prettier', '--check', '.'])),
    step('lint', run('npx', ['eslint', '.', '--max-warnings', '0'])),
    step('types', run('npx', ['tsc', '--noEmit'])),
  ]);
  const walks = isBuilt && (await step('journeys', runJourneys(browser)));
  if (![...checks, units, phones, walks].every(Boolean)) process.exitCode = 1;
};

test().catch(endWith);
