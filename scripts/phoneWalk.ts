import { buildNativeHalf, exportForPhones, systems } from '../e2e/phones/bundles';
import { buildForEngine } from '../e2e/phones/engine/engine';
import { runTestFiles, testFiles } from './testFiles';

/** The scripts that ship to both phones, and the native half that is stood in for. */
export const buildForPhones = async () => {
  const exported = await exportForPhones();
  await Promise.all(systems.map(buildNativeHalf));
  if (exported.succeeded) await buildForEngine();
  return exported;
};

/** Opens every route on both phones, or those of the features and titles that hold a word. */
export const walkOnPhones = async (feature?: string, titles?: string) => {
  process.env.WALK_ON_PHONES = 'yes';
  const result = await runTestFiles(testFiles(/\.walk\.ts$/, feature), titles);
  delete process.env.WALK_ON_PHONES;
  return result;
};
