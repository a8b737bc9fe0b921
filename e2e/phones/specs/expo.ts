import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { namesBelow } from '../../../scripts/files';
import type { System } from '../native/outside';
import type { ExpoModule, ModuleMethods } from '../native/specs';

const sourcesFor = (system: System) =>
  readdirSync('node_modules')
    .filter((name) => /^expo(-|$)/.test(name))
    .map((name) => join('node_modules', name, system))
    .filter((folder) => existsSync(folder))
    .flatMap((folder) =>
      namesBelow(folder)
        .filter((name) => /\.(kt|swift)$/.test(name) && !/tests?\//i.test(name))
        .map((name) => readFileSync(join(folder, name), 'utf8')),
    );

const firstOf = (matches: Iterable<RegExpMatchArray>) =>
  [...matches].map((match) => match.slice(1).find(Boolean) ?? '');

const moduleName = /(?:^\s*Name\("|@ExpoModule\("|\b(?:moduleName|MODULE_NAME) = ")(\w+)"/m;
const functions = /\b(Async)?Function(?:<[^(]*>)?\(\s*"(\w+)"/g;
const marked = /@JS\b(?:\(\.\w+\))?[^{}=]*?\b(suspend )?(?:fun|func) (\w+)\([^)]*\)( async)?/g;
const classes = /\bClass(?:<[^(]*>)?\(\s*(?:"(\w+)"|(\w+)(?:::class|\.self))/g;
const props = /\bProp(?:<[^(]*>)?\(\s*"(\w+)"/g;
const events = /"(on[A-Z]\w+)"|\bval (on[A-Z]\w+) by EventDispatcher/g;

const methodsIn = (source: string): ModuleMethods =>
  Object.fromEntries([
    ...[...source.matchAll(functions)].map(([, isAsync, name]) => [
      name,
      isAsync ? 'later' : 'now',
    ]),
    ...[...source.matchAll(marked)].map(([, suspends, name, isAsync]) => [
      name,
      suspends || isAsync ? 'later' : 'now',
    ]),
  ]);

/** What Expo's native modules offer on this system, read from their own sources. */
export const expoSpecs = (system: System) => {
  const modules: Record<string, ExpoModule> = {};
  for (const source of sourcesFor(system)) {
    const name = moduleName.exec(source)?.[1];
    if (name)
      modules[name] = {
        methods: methodsIn(source),
        classes: firstOf(source.matchAll(classes)),
        props: firstOf(source.matchAll(props)),
        events: firstOf(source.matchAll(events)),
      };
  }
  return modules;
};
