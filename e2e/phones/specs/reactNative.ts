import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';

import packageJson from '../../../package.json';
import { namesBelow } from '../../../scripts/files';
import type { System } from '../native/outside';
import type { ModuleMethods, ViewProp } from '../native/specs';

const spec = /extends TurboModule|codegenNativeComponent</;

const specsIn = (folder: string) =>
  namesBelow(folder)
    .filter((name) => /((^|\/)Native\w+|NativeComponent)\.(ts|js)$/.test(name))
    .map((name) => join(folder, name))
    .filter((file) => spec.test(readFileSync(file, 'utf8')));

const sourcesOf = (name: string) => {
  const folder = join('node_modules', name);
  const { codegenConfig } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const sources = join(folder, codegenConfig?.jsSrcsDir ?? 'none');
  return existsSync(sources) ? sources : undefined;
};

/** Those that React Native's own specs name for both systems, and only one has. */
const onlyOn: Record<System, string[]> = {
  android: ['AccessibilityInfo', 'NativeAnimatedModule'],
  ios: [
    'AccessibilityManager',
    'ActionSheetManager',
    'AlertManager',
    'KeyboardObserver',
    'LinkingManager',
    'NativeAnimatedTurboModule',
    'SettingsManager',
  ],
};

/** The native views and modules of React Native and the app's packages, read as their builds do. */
export const reactNativeSpecs = (system: System) => {
  const typed = new TypeScriptParser();
  const flow = new FlowParser();
  const ofPackages = Object.keys(packageJson.dependencies)
    .flatMap((name) => sourcesOf(name) ?? [])
    .flatMap(specsIn)
    .filter((file) => file.endsWith('.ts'));
  const schemas = [
    ...specsIn('node_modules/react-native/src/private').map((file) => flow.parseFile(file)),
    ...ofPackages.map((file) => typed.parseFile(file)),
  ].flatMap((schema) => Object.values(schema.modules));

  const views: Record<string, readonly ViewProp[]> = {};
  const modules: Record<string, ModuleMethods> = {};
  const other = system === 'ios' ? 'android' : 'ios';
  for (const schema of schemas) {
    if (schema.type === 'Component') {
      for (const [name, { props }] of Object.entries(schema.components)) views[name] = props;
      continue;
    }
    const name = schema.moduleName;
    const without = schema.excludedPlatforms?.map((each) => each.toLowerCase()) ?? [];
    // What both leave out is built into the engine's own half.
    const isElsewhere = without.length === 1 && without.includes(system);
    if (isElsewhere || onlyOn[other].includes(name)) continue;
    modules[name] = Object.fromEntries(
      schema.spec.methods.map((method) => {
        const { returnTypeAnnotation: answer } =
          method.typeAnnotation.type === 'FunctionTypeAnnotation'
            ? method.typeAnnotation
            : method.typeAnnotation.typeAnnotation;
        return [method.name, answer.type === 'PromiseTypeAnnotation' ? 'later' : 'now'];
      }),
    );
  }
  return { views, modules };
};
