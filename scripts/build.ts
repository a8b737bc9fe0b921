import { rmSync } from 'node:fs';

import { readSettings } from '../settings/settings';
import { endWith, run, step } from './commands';
import { checkRelease } from './releaseCheck/releaseCheck';
import { buildForWeb } from './webBuild';

/** Written anew from app.config.ts each time, so that nothing of an earlier environment stays. */
const writePhoneProjects = () => {
  for (const folder of ['android', 'ios']) rmSync(folder, { recursive: true, force: true });
  return run('npx', ['expo', 'prebuild', '--no-install']);
};

const release = async (environment: string) => {
  readSettings();
  const isBuilt = [
    await step('web', buildForWeb('dist/web', { environment })),
    await step("the phones' projects", writePhoneProjects()),
  ].every(Boolean);
  if (isBuilt)
    console.log(
      `\nFor "${environment}": dist/web is ready for the web host, android/ for Android Studio, and ios/, ` +
        'after "npx pod-install", for Xcode.',
    );
  return isBuilt;
};

const build = async () => {
  const environment = process.env.APP_ENV;
  if (!environment) console.log('Without APP_ENV this only checks that a release can be built.\n');
  if (!(await (environment ? release(environment) : checkRelease()))) process.exitCode = 1;
};

build().catch(endWith);
