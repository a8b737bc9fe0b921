import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './commands';
import type { Result } from './commands';

const folder = 'dist/production-check';

type SourceMap = { sections: { map: { sources: string[] } }[] };

/** The files that went into a build, as its source maps name them. */
const sourcesOfBuild = () =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.map'))
    .flatMap(
      (name): SourceMap['sections'] =>
        JSON.parse(readFileSync(join(folder, name), 'utf8')).sections,
    )
    .flatMap(({ map }) => map.sources);

/** Builds the app as for production, and fails where a development page has come along. */
export const checkDevelopmentPagesLeftOut = async (): Promise<Result> => {
  const build = await run(
    'npx',
    ['expo', 'export', '--platform', 'web', '--source-maps', '--no-minify', '--output-dir', folder],
    { env: { ENVIRONMENT: 'prd' } },
  );
  if (!build.succeeded) return build;
  const shell = sourcesOfBuild().filter((source) => source.includes('app/shell/'));
  rmSync(folder, { recursive: true });
  if (shell.length === 0)
    return { ...build, succeeded: false, output: 'The source maps name no file of the shell.' };
  const pages = shell.filter((source) => source.includes('app/shell/development/'));
  return { ...build, succeeded: pages.length === 0, output: pages.join('\n') };
};
