const { getDefaultConfig } = require('expo/metro-config');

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

// The bundler takes in all that a package imports. These parts are never called, and stay out.
/** The crash reporter's screen recordings and feedback form for web pages. */
const unusedEverywhere =
  /^(@sentry-internal\/(replay|replay-canvas|feedback)|\.\/feedback(Sync|Async)\.js)$/;
/** `Animated.FlatList` and `Animated.SectionList` (lint refuses them) would bring the lists into the start. */
const unusedInBrowser = /^\.\/components\/Animated(Flat|Section)List$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (unusedEverywhere.test(name) || (platform === 'web' && unusedInBrowser.test(name)))
    return { type: 'empty' };
  // Some of the crash reporter's files would get a second copy of its core, in the older module format.
  const asking = name === '@sentry/core' ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(asking, name, platform);
};

module.exports = config;
