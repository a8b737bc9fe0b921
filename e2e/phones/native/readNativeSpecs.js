const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const { TypeScriptParser } = require('@react-native/codegen/lib/parsers/typescript/parser');

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

const specFiles = (folder) => {
  const sources = readJson(join(folder, 'package.json')).codegenConfig?.jsSrcsDir;
  if (!sources || !existsSync(join(folder, sources))) return [];
  return readdirSync(join(folder, sources), { recursive: true })
    .filter((name) => /((^|\/)Native\w+|NativeComponent)\.ts$/.test(name))
    .map((name) => join(folder, sources, name))
    .filter((file) => /extends TurboModule|codegenNativeComponent</.test(readFileSync(file, 'utf8')));
};

/** The native views and modules of the app's packages, read as the phones' own builds read them. */
const readNativeSpecs = (root) => {
  const parser = new TypeScriptParser();
  const schemas = Object.keys(readJson(join(root, 'package.json')).dependencies)
    .flatMap((name) => specFiles(join(root, 'node_modules', name)))
    .flatMap((file) => Object.values(parser.parseFile(file).modules));

  const views = {};
  const modules = {};
  for (const { components = {}, moduleName, spec } of schemas) {
    for (const [name, { props }] of Object.entries(components)) views[name] = props;
    if (spec) modules[moduleName] = spec.methods;
  }
  return { views, modules };
};

module.exports = { readNativeSpecs };
