import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { build } from 'esbuild';

import { run } from '../../scripts/commands';
import { sdkKeys } from '../../scripts/sdkKeys';
import { readSettings } from '../../settings/settings';
import type { System } from './native/outside';
import { expoSpecs } from './specs/expo';
import { reactNativeSpecs } from './specs/reactNative';
import { sdkSpecs } from './specs/sdks';

export const systems = ['android', 'ios'] as const satisfies System[];

const folder = resolve('dist/phones');

/** Made-up keys only where development has none: its back-end expects the others as they are. */
const missingKeys = () => {
  const known = readSettings();
  return Object.fromEntries(Object.entries(sdkKeys).filter(([name]) => !known[name]));
};

/** What ships, but as text, which needs no phone's engine, and for development, whose back-end is here. */
export const exportForPhones = () =>
  run(
    'npx',
    [
      ...['expo', 'export', '--no-bytecode', '--no-minify', '--output-dir', folder],
      ...systems.flatMap((system) => ['--platform', system]),
    ],
    { env: { APP_ENV: 'development', ...missingKeys() } },
  );

export const appScript = (system: System) => {
  const scripts = join(folder, '_expo/static/js', system);
  return join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '');
};

/**
 * The app's script. Where a phone has the providers' SDKs, it asks them in place of the development back-end, as in a
 * release.
 */
export const readApp = (system: System) => {
  const shipped = readFileSync(appScript(system), 'utf8');
  const standIns = /\bstandInAddress = service => \{/;
  if (!standIns.test(shipped)) throw new Error('The app no longer says where its stand-ins are.');
  return shipped.replace(standIns, "$& if (outside.sdks) return '';");
};

export const nativeScript = (system: System) => join(folder, `native-${system}.js`);

/** Puts the native half that is stood in for into one script. */
export const buildNativeHalf = (system: System) => {
  const nativeSpecs = {
    ...reactNativeSpecs(system),
    expo: expoSpecs(system),
    sdks: sdkSpecs(system),
  };
  return build({
    entryPoints: ['e2e/phones/native/phone.ts'],
    outfile: nativeScript(system),
    bundle: true,
    platform: 'neutral',
    format: 'iife',
    define: {
      nativeSpecs: JSON.stringify(nativeSpecs),
      photoJpeg: JSON.stringify(readFileSync('e2e/phones/native/photo.jpg', 'base64')),
    },
    logLevel: 'error',
  });
};
