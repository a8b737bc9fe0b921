import { run } from '../commands';
import type { Result } from '../commands';
import { serveFolder } from '../webBuild';
import { releaseSettings } from './releaseSettings';

/** Signs in to the live web app that was built, at a back-end that has the same settings. */
export const checkSignIn = async (browser: string): Promise<Result> => {
  const settings = releaseSettings();
  const app = await serveFolder('dist/release-check/web', settings);
  const result = await run('npx', ['tsx', '--test', 'scripts/releaseCheck/signIn.journey.ts'], {
    env: { ...settings, APP_ADDRESS: app.address, CHROMIUM_PATH: browser },
  });
  app.stop();
  return result;
};
