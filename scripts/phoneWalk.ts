import { buildNativeHalf, exportForPhones, systems } from '../e2e/phones/bundles';
import { buildForEngine, playVisits } from '../e2e/phones/engine/engine';
import { forgetVisits } from '../e2e/phones/engine/keptVisits';
import { step } from './commands';
import { runTestFiles, testFiles } from './testFiles';

/** The scripts that ship to both phones, and the native half that is stood in for. */
export const buildForPhones = async () => {
  const exported = await exportForPhones();
  await Promise.all(systems.map(buildNativeHalf));
  if (exported.succeeded) await buildForEngine();
  return exported;
};

/** Where it is late in the morning now. The names of these zones count westwards. */
const lateMorning = () => {
  const hoursBehind = new Date().getUTCHours() - 11;
  return `Etc/GMT${hoursBehind < 0 ? '' : '+'}${hoursBehind}`;
};

/** What these steps start is in that zone, and this process after them where it was. */
const inZone = async <Result>(zone: string, steps: () => Promise<Result>) => {
  const before = process.env.TZ;
  process.env.TZ = zone;
  try {
    return await steps();
  } finally {
    if (before === undefined) delete process.env.TZ;
    else process.env.TZ = before;
  }
};

/**
 * Opens every route on both phones, or those of the features and titles that hold a word. What
 * happened on Android then happens again in the phones' own engine.
 */
export const walkOnPhones = (features: string[] = [], titles?: string) =>
  // So that the walk is the same at any hour.
  inZone(lateMorning(), async () => {
    await forgetVisits();
    process.env.WALK_ON_PHONES = 'yes';
    const result = await runTestFiles(
      testFiles(/(\.walk|phones\/\w+\.test)\.ts$/, features),
      titles,
    );
    delete process.env.WALK_ON_PHONES;
    const isPlayed = await step(
      "the same in the phones' own engine",
      playVisits(features.length > 0 || titles !== undefined),
    );
    return { ...result, succeeded: result.succeeded && isPlayed };
  });
