import { accessSync, constants } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';

import { run, step } from './commands';

const names = [
  // The one without a window of its own needs half the processor time.
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  // As a Mac has them, and then Windows.
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'Brave Browser.app/Contents/MacOS/Brave Browser',
  'Google/Chrome/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
];

/** With the letters of the app's languages that its own font lacks. */
const packages = ['chromium-headless-shell', 'fonts-noto-cjk', 'fonts-tlwg-loma-ttf'];

const isRunnable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const setting = (name: string): string => process.env[name] ?? '';

const folders = () => [
  ...setting('PATH').split(delimiter),
  ...['/Applications', join(homedir(), 'Applications')],
  ...['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].map(setting),
];

const alreadyThere = () =>
  names.flatMap((name) => folders().map((folder) => join(folder, name))).find(isRunnable);

const installed = async () => {
  const isRootOnDebian = process.getuid?.() === 0 && isRunnable('/usr/bin/apt-get');
  if (!isRootOnDebian) return undefined;
  const apt = (...words: string[]) =>
    run('apt-get', ['-y', '-qq', '-o', 'Acquire::Retries=3', ...words], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  // One source that is out of reach fails this, while the others may have all that is needed.
  await apt('update');
  await step('installing Chromium', apt('install', ...packages));
  return alreadyThere();
};

/** A Chromium to drive: the one named in CHROMIUM_PATH, one that is there, or one installed now. */
export const findBrowser = async () => {
  const named = setting('CHROMIUM_PATH');
  if (named) {
    if (isRunnable(named)) return named;
    throw new Error(`CHROMIUM_PATH names ${named}, which cannot be run.`);
  }
  const found = alreadyThere() ?? (await installed());
  if (found) return found;
  throw new Error(
    'No Chromium found. Install Chromium or Chrome, or set CHROMIUM_PATH to the one to use.',
  );
};
