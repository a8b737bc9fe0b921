import { rmSync } from 'node:fs';

import { checkAppId } from '../settings/appId';
import { packagesOn } from '../settings/sdks';
import { readSettings } from '../settings/settings';
import { endWith, run, step } from './commands';
import { contentSecurity } from './contentSecurity';
import { checkRelease } from './releaseCheck/releaseCheck';
import { buildForWeb } from './webBuild';

/** Written anew from app.config.ts each time, so that nothing of an earlier environment stays. */
const writePhoneProjects = () => {
  for (const folder of ['android', 'ios']) rmSync(folder, { recursive: true, force: true });
  return run('npx', ['expo', 'prebuild', '--no-install']);
};

const release = async (environment: string) => {
  const settings = readSettings();
  checkAppId(settings);
  const isBuilt = [
    await step('web', buildForWeb('dist/web', { environment })),
    await step("the phones' projects", writePhoneProjects()),
  ].every(Boolean);
  const policies = contentSecurity(settings);
  if (isBuilt)
    console.log(
      `\nFor "${environment}": dist/web is ready for the web host, android/ for Android Studio, and ios/, ` +
        'after "npx pod-install", for Xcode.\n\n' +
        `Providers' SDKs on Android: ${packagesOn(settings, 'android').join(', ') || 'none'}\n` +
        `On iOS: ${packagesOn(settings, 'ios').join(', ') || 'none'}\n\n` +
        `The web host sends frame.html with this header:\nContent-Security-Policy: ${policies.frame}\n` +
        `and everything else with this one:\nContent-Security-Policy: ${policies.app}`,
    );
  return isBuilt;
};

const build = async () => {
  const environment = process.env.APP_ENV;
  if (!environment) console.log('Without APP_ENV this only checks that a release can be built.\n');
  if (!(await (environment ? release(environment) : checkRelease()))) process.exitCode = 1;
};

build().catch(endWith);
