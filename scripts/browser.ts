import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = [
  // The one without a window of its own needs half the processor time.
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];

const isRunnable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const setting = (name: string): string => process.env[name] ?? '';

const onPath = () =>
  names
    .flatMap((name) =>
      setting('PATH')
        .split(delimiter)
        .map((folder) => join(folder, name)),
    )
    .find(isRunnable);

const installed = () => {
  const isRootOnDebian = process.getuid?.() === 0 && isRunnable('/usr/bin/apt-get');
  if (!isRootOnDebian) return undefined;
  console.log('Installing Chromium for the journeys ...');
  const apt = (...words: string[]) =>
    spawnSync('apt-get', [...words], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  apt('update', '-qq');
  apt('install', '-y', '-qq', 'chromium-headless-shell');
  return onPath();
};

/** A Chromium to drive: the one named in CHROMIUM_PATH, the one on PATH, or one installed now. */
export const findBrowser = () => {
  const named = setting('CHROMIUM_PATH');
  if (named) {
    if (isRunnable(named)) return named;
    throw new Error(`CHROMIUM_PATH names ${named}, which cannot be run.`);
  }
  const found = onPath() ?? installed();
  if (found) return found;
  throw new Error(
    'No Chromium found. Install Chromium or Chrome, or set CHROMIUM_PATH to the one to use.',
  );
};
