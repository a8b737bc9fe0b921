import { readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { run } from '../commands';
import type { Result } from '../commands';
import { namesBelow } from '../files';
import { sdkKeys } from '../sdkKeys';
import { copySources } from './phoneProjects';
import { releaseSettings } from './releaseSettings';

const systems = ['android', 'ios'];

type Provider<Key> = Key extends `${infer Start}_${string}` ? Start : never;

/** What shows that a project holds a provider's SDK, by the start of the names of its settings. */
const traces: Record<Provider<keyof typeof sdkKeys>, RegExp> = {
  APPSFLYER: /appsflyer/i,
  INSTABUG: /instabug/i,
  INTERCOM: /intercom/i,
  LINE: /react-native-line\b|line3rdp|lineauth2|LineSDK/,
  MOENGAGE: /moengage/i,
};

const textIn = (folder: string) =>
  namesBelow(folder)
    .map((name) => join(folder, name))
    .filter((path) => statSync(path).isFile())
    .map((path) => readFileSync(path, 'latin1'))
    .join('\n');

/** Writes the phones' projects with the keys of one provider, or of none, and tells what is wrong with them. */
const problemsWith = async (provider: string, index: number) => {
  const folder = resolve('dist/release-check/sdks', String(index));
  copySources(folder);
  const others = Object.keys(sdkKeys).filter((name) => !name.startsWith(`${provider}_`));
  const env = { ...releaseSettings(), ...Object.fromEntries(others.map((name) => [name, ''])) };
  const written = await run('npx', ['expo', 'prebuild', '--no-install'], { folder, env });
  if (!written.succeeded) return [written.output];

  const problems = systems.map(async (system) => {
    // As Gradle and CocoaPods ask.
    const question = ['react-native-config', '--json', '--platform', system];
    const linked = await run('npx', ['expo-modules-autolinking', ...question], { folder, env });
    if (!linked.succeeded) return [linked.output];
    const project = textIn(join(folder, system));
    const hearsScreenshots = !project.includes("exclude = ['expo-screen-capture']");
    if (system === 'android' && hearsScreenshots !== (provider === 'INSTABUG'))
      return [`${system} is to hear of screenshots for the bug reports alone`];
    return Object.entries(traces).flatMap(([name, trace]) => {
      const isLinked = trace.test(linked.output);
      if (name === provider) return isLinked ? [] : [`${system} lacks the SDK of ${name}`];
      return isLinked || trace.test(project)
        ? [`${system} holds something of ${name} with the keys of ${provider || 'nobody'}`]
        : [];
    });
  });
  return (await Promise.all(problems)).flat();
};

/** Fails where a phone's app lacks the SDK of a provider whose keys are set, or holds anything of another. */
export const checkSdks = async (): Promise<Result> => {
  const started = Date.now();
  const problems = (await Promise.all(['', ...Object.keys(traces)].map(problemsWith))).flat();
  const seconds = Math.round((Date.now() - started) / 1000);
  return { succeeded: problems.length === 0, output: problems.join('\n'), seconds };
};
