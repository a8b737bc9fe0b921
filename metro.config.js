const { getDefaultConfig } = require('expo/metro-config');

const { withCompileHint } = require('./scripts/bundler/compileHint');
const { resolveWithoutUnusedParts } = require('./scripts/bundler/unusedParts');
const { exposeSettings } = require('./settings/settings');

const config = getDefaultConfig(__dirname);

// The browser's fonts, and the program that reads QR codes there.
config.resolver.assetExts.push('woff2', 'wasm');

// The settings are written into the bundled code, so code bundled with others must not be reused.
config.cacheVersion = exposeSettings().fingerprint;

// A module runs when it is first used: a start runs only what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.resolveRequest = resolveWithoutUnusedParts;
config.serializer.customSerializer = withCompileHint(config.serializer.customSerializer);

module.exports = config;
