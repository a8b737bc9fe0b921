import { rmSync } from 'node:fs';

import { step } from '../commands';
import { checkBundle } from './bundles';
import { checkPhoneProjects } from './phoneProjects';

/** Builds all three targets for a made-up live environment, and throws them away. */
export const checkRelease = async () => {
  // Each of them keeps a single core busy for much of its time.
  const bundles = await Promise.all([
    step('web', checkBundle('web')),
    step('Android', checkBundle('android')),
    step('iOS', checkBundle('ios')),
  ]);
  const projects = await step("the phones' projects", checkPhoneProjects());
  const isReleasable = [...bundles, projects].every(Boolean);
  if (isReleasable) rmSync('dist/release-check', { recursive: true });
  return isReleasable;
};
