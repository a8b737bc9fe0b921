import { rmSync } from 'node:fs';

import { findBrowser } from '../browser';
import { step } from '../commands';
import { checkBundle } from './bundles';
import { checkPhoneProjects } from './phoneProjects';
import { checkSdks } from './sdks';
import { checkSignIn } from './signIn';

/** Builds all three targets for a made-up live environment, and throws them away. */
export const checkRelease = async () => {
  const browser = await findBrowser();
  // Each of them keeps a single core busy for much of its time.
  const [hasWeb, ...phones] = await Promise.all([
    step('web', checkBundle('web')),
    step('Android', checkBundle('android')),
    step('iOS', checkBundle('ios')),
  ]);
  const isReleasable = [
    ...phones,
    ...(await Promise.all([
      step("the phones' projects", checkPhoneProjects()),
      step("the phones' projects with one provider's keys, and with none", checkSdks()),
      hasWeb && step('a sign-in and a purchase on the web', checkSignIn(browser)),
    ])),
  ].every(Boolean);
  if (isReleasable) rmSync('dist/release-check', { recursive: true });
  return isReleasable;
};
