const { unstableBeforeAssetSerializationDebugIdPlugin } = require('@sentry/react-native/metro');
const { getDefaultConfig } = require('expo/metro-config');

const { withQuickStart } = require('./scripts/bundler/quickStart');
const { isIdlePackage } = require('./settings/sdks');
const { exposeSettings } = require('./settings/settings');

const config = getDefaultConfig(__dirname, {
  // Each script tells the crash reporter which source map is its own.
  unstable_beforeAssetSerializationPlugins: [unstableBeforeAssetSerializationDebugIdPlugin],
});

// The browser's fonts, and the program that reads QR codes there.
config.resolver.assetExts.push('woff2', 'wasm');

// The settings are written into the bundled code, so code bundled with others must not be reused.
const { settings, fingerprint } = exposeSettings();
config.cacheVersion = fingerprint;

/** The crash reporter's recorder of screens and its form for feedback in browsers, which the app never starts. */
const unusedReports = /^@sentry\/(replay|feedback)|^\.\/feedback(Sync|Async)\.js$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (isIdlePackage(settings, name, platform) || unusedReports.test(name)) return { type: 'empty' };
  if (!name.startsWith('@sentry/')) return context.resolveRequest(context, name, platform);
  // The crash reporter would bring two more copies of its core: one for servers, and one in the older module format.
  const wanted = name === '@sentry/core' ? '@sentry/core/browser' : name;
  return context.resolveRequest({ ...context, isESMImport: true }, wanted, platform);
};

module.exports = withQuickStart(config);
