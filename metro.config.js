const { getDefaultConfig } = require('expo/metro-config');

const { withQuickStart } = require('./scripts/bundler/quickStart');
const { exposeSettings } = require('./settings/settings');

const config = getDefaultConfig(__dirname);

// The browser's fonts, and the program that reads QR codes there.
config.resolver.assetExts.push('woff2', 'wasm');

// The settings are written into the bundled code, so code bundled with others must not be reused.
config.cacheVersion = exposeSettings().fingerprint;

module.exports = withQuickStart(config);
