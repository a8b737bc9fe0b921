import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { namesBelow } from '../../../scripts/files';
import { sdkKeys } from '../../../scripts/sdkKeys';
import { packagesOn } from '../../../settings/sdks';
import type { System } from '../native/outside';
import type { SdkMethod, SdkModule } from '../native/specs';

/** Sources for React Native's old architecture, and others that the app is built without. */
const notBuilt = /oldarch|includeConnector|\btest\b|^android\/app\//i;

const sourcesIn = (folder: string, system: System) =>
  namesBelow(folder)
    .filter((name) => name.toLowerCase().startsWith(`${system}/`) && !notBuilt.test(name))
    .filter((name) => /\.(java|kt|mm?)$/.test(name))
    .map((name) => readFileSync(join(folder, name), 'utf8'));

/** React Native ends the app where an argument is of another kind. Whatever else there is converts itself. */
const kinds: Record<string, string> = {
  ...{ boolean: 'boolean', Boolean: 'boolean', BOOL: 'boolean' },
  ...{ int: 'number', Integer: 'number', double: 'number', Double: 'number', NSNumber: 'number' },
  ...{ String: 'string', NSString: 'string' },
  ...{
    Callback: 'function',
    RCTResponseSenderBlock: 'function',
    RCTResponseErrorBlock: 'function',
  },
  ...{ ReadableMap: 'object', NSDictionary: 'object', ReadableArray: 'list', NSArray: 'list' },
};

const methodOf = (types: string[]): SdkMethod => {
  const given = types.filter((type) => !/Promise/.test(type));
  return {
    takes: given.map((type) => kinds[type] ?? 'any'),
    answers: given.length < types.length ? 'later' : 'now',
  };
};

const javaMethod = /@ReactMethod(?:\([^)]*\))?\s+\w+ \w+ (\w+)\(([^)]*)\)/g;
const kotlinMethod = /override fun (\w+)\(([^)]*)\)/g;
const appleMethod = /RCT_(?:EXPORT|EXTERN)_METHOD\((\w+)((?:[^()]|\([^()]*\))*)\)/g;

/** In Java the type stands before the parameter's name, in Kotlin behind it, on iPhones in brackets. */
const javaType = /(\w+)\s+\w+\s*(?:,|$)/g;
const kotlinType = /: (\w+)/g;
const appleType = /\(\s*(?:nullable |nonnull )?(\w+)/g;

const readers = [
  [javaMethod, javaType],
  [kotlinMethod, kotlinType],
  [appleMethod, appleType],
] as const;

const methodsIn = (source: string) =>
  Object.fromEntries(
    readers.flatMap(([method, type]) =>
      [...source.matchAll(method)].map(([, name = '', params = '']) => [
        name,
        methodOf([...params.matchAll(type)].map(([, found = '']) => found)),
      ]),
    ),
  );

const moduleName = new RegExp(
  [
    /getName\(\) \{\s*return "(\w+)"/,
    /String NAME = "(\w+)"/,
    /class (\w+?)(?:Module)?\(reactContext.*\) :\s*Native\w+Spec/,
    /RCT_EXPORT_MODULE\((\w+)\)/,
    /RCT_EXTERN_MODULE\((\w+)/,
    /@implementation (\w+)\s[^]*RCT_EXPORT_MODULE\(\)/,
  ]
    .map(({ source }) => source)
    .join('|'),
);

/** On iPhones React Native's own class brings them. */
const ofEmitters = { addListener: methodOf(['NSString']), removeListeners: methodOf(['NSNumber']) };

const constant = /\bput\("(\w+)"|@"(\w+)"\s*:/g;

/** What the native halves of the providers' SDKs offer on this system, read from the packages' own sources. */
export const sdkSpecs = (system: System) => {
  const modules: Record<string, SdkModule> = {};
  for (const name of packagesOn(sdkKeys, system)) {
    const sources = sourcesIn(join('node_modules', name), system);
    const constants = sources.flatMap((source) =>
      [...source.matchAll(constant)].map(([, android, ios]) => android ?? ios ?? ''),
    );
    for (const source of sources) {
      const module = moduleName.exec(source)?.slice(1).find(Boolean);
      if (module)
        modules[module] = {
          methods: { ...(source.includes('supportedEvents') && ofEmitters), ...methodsIn(source) },
          constants: /getConstants|constantsToExport/.test(source) ? constants : [],
        };
    }
  }
  return modules;
};
