import { statSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../commands';
import { namesBelow } from '../files';
import { sdkKeys } from '../sdkKeys';

const sizeOf = (files: string[]) => files.reduce((sum, file) => sum + statSync(file).size, 0);

/** In bytes. The code is bytecode with its debugging tables, which a build with source maps leaves out. */
export const measurePhoneBundle = async (platform: 'android' | 'ios') => {
  const folder = `dist/${platform}`;
  const built = await run(
    'npx',
    ['expo', 'export', '--platform', platform, '--output-dir', folder],
    { env: { APP_ENV: 'development', ...sdkKeys } },
  );
  if (!built.succeeded) throw new Error(built.output);
  const files = namesBelow(folder)
    .map((name) => join(folder, name))
    .filter((path) => statSync(path).isFile());
  const code = files.filter((file) => file.endsWith('.hbc'));
  if (code.length === 0) throw new Error(`${folder} holds no bytecode.`);
  return { code: sizeOf(code), all: sizeOf(files) };
};
