import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { readSettings } from '../../settings/settings';
import { run } from '../commands';
import type { Result } from '../commands';
import { namesBelow } from '../files';
import { releaseSettings } from './releaseSettings';

type SourceMap = {
  sources?: string[];
  sections?: { map: { sources: string[] } }[];
  debugId?: string;
};

const readMap = (file: string): SourceMap => JSON.parse(readFileSync(file, 'utf8'));

const sourcesIn = (file: string) => {
  const { sources = [], sections = [] } = readMap(file);
  return [...sources, ...sections.flatMap(({ map }) => map.sources)];
};

/** A crash report names the source map of each script by what the script says as it runs. */
const namesItsMap = (map: string) =>
  readFileSync(map.replace(/\.map$/, '')).includes(`sentry-dbid-${readMap(map).debugId}`);

/** What development alone is built with: its back-end's addresses, and its keys. */
const developmentValues = () =>
  Object.values<string>(readSettings()).filter((value) => !['', 'true', 'dev'].includes(value));

const leftoversIn = (folder: string) => {
  const files = namesBelow(folder)
    .map((name) => join(folder, name))
    .filter((file) => statSync(file).isFile());
  const maps = files.filter((file) => file.endsWith('.map'));
  const sources = maps.flatMap(sourcesIn);
  if (!sources.some((source) => source.includes('app/shell/')))
    return ['The source maps name no file of the shell.'];
  const scripts = files.filter((file) => /\.(js|hbc|html)$/.test(file));
  const values = developmentValues();
  return [
    ...maps.filter((map) => !namesItsMap(map)).map((map) => `${map}: its script does not name it`),
    ...sources.filter((source) => source.includes('app/shell/development/')),
    ...scripts.flatMap((file) => {
      const script = readFileSync(file);
      return values.filter((value) => script.includes(value)).map((value) => `${file}: ${value}`);
    }),
  ];
};

/** Builds the app as for live phones or browsers, and fails where something of development has come along. */
export const checkBundle = async (platform: 'web' | 'android' | 'ios'): Promise<Result> => {
  const folder = `dist/release-check/${platform}`;
  const build = await run(
    'npx',
    ['expo', 'export', '--platform', platform, '--source-maps', '--output-dir', folder],
    { env: releaseSettings() },
  );
  if (!build.succeeded) return build;
  const leftovers = leftoversIn(folder);
  return { ...build, succeeded: leftovers.length === 0, output: leftovers.join('\n') };
};
