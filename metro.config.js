const { getDefaultConfig } = require('expo/metro-config');

const { withQuickStart } = require('./scripts/bundler/quickStart');
const { isIdlePackage } = require('./settings/sdks');
const { exposeSettings } = require('./settings/settings');

const config = getDefaultConfig(__dirname);

// The browser's fonts, and the program that reads QR codes there.
config.resolver.assetExts.push('woff2', 'wasm');

// The settings are written into the bundled code, so code bundled with others must not be reused.
const { settings, fingerprint } = exposeSettings();
config.cacheVersion = fingerprint;

const isLeftOut = (name, platform) => isIdlePackage(settings, name, platform);
module.exports = withQuickStart(config, { isLeftOut });
