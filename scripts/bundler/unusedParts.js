const { dirname } = require('node:path');

/**
 * The bundler takes in all that a package's index names. These are the imports that the app never
 * reaches, by the folder of the files that make them (the bundler looks a name up once a folder); what
 * is left out reads as undefined. Each pattern has to find something, so each thing has its own.
 */
const unusedParts = {
  // The crash reporter's recordings, timings and forms, and its ties to products that the app does without.
  '@sentry/browser/build/npm/esm/prod': [
    /^@sentry\/replay/,
    /^@sentry\/feedback/,
    /^\.\/feedback/,
    /^\.\/profiling\//,
    /^\.\/tracing\//,
    /\/featureFlags\//,
    /\/webVitals/,
    /\/webWorker/,
    /\/graphqlClient/,
    /\/fetchStream/,
    /\/lazyLoad/,
  ],
  '@sentry/browser-utils/build/esm': [/^\.\/metrics\//],
  '@sentry/core/build/esm': [
    /^\.\/tracing\/(?!spans)[\w-]+\//,
    /\/featureFlags\//,
    /\/supabase/,
    /\/zoderrors/,
    /\/consola\./,
    /\/third-party/,
  ],
  '@sentry/react-native/dist/js': [
    /^\.\/tracing/,
    /^\.\/feedback\//,
    /^\.\/replay\/(?!mobilereplay|browserReplay)/,
    /^\.\/turbomodule$/,
    /^\.\/touchevents$/,
    /^\.\/GlobalErrorBoundary$/,
    /^\.\/NavigationContainer$/,
  ],
  '@sentry/react-native/dist/js/integrations': [
    /^\.\.\/tracing$/,
    /^\.\.\/tracing\/integrations\/(?!nativeFrames)/,
    /^\.\.\/profiling\/integration$/,
    /^\.\.\/feedback\//,
  ],
  '@sentry/react-native/dist/js/replay': [/^\.\/xhrUtils$/],
  // What the bug reporter records unasked, and its own `init` would start: app/platform/outside/bugReports.
  'instabug-reactnative/src': [
    /\/Trace$/,
    /\/APM$/,
    /\/FeatureRequests$/,
    /\/NetworkLogger$/,
    /\/Replies$/,
    /\/SessionReplay$/,
    /\/Surveys$/,
  ],
  'instabug-reactnative/src/modules': [
    /\/FeatureFlags$/,
    /\/NetworkLogger$/,
    /\/UnhandledRejectionTracking$/,
  ],
  'instabug-reactnative/src/utils': [/\/NativeAPM$/],
  // In-app messages for apps that draw them themselves.
  'react-native-moengage/src': [/\/MoECoreHandler$/],
  'react-native-moengage/src/utils': [/\/MoEInAppParser$/],
  // Purchases in the phones' stores, of which the app has none.
  'react-native-appsflyer': [/^\.\/PurchaseConnector\//],
  // Other routers than ours.
  '@sentry/react/build/esm': [/^\.\/\w+router/],
  // All but the three functions that app/core/validation/phoneNumber.ts calls.
  'libphonenumber-js': [
    /^\.\/(?!min\/exports\/(parsePhoneNumber|isSupportedCountry|getCountryCallingCode)\.js)/,
  ],
  'libphonenumber-js/core': [/^\.\.\/es6\/(?!(parsePhoneNumber|metadata)\.js)/],
  // All but the random ids that the analytics take.
  'uuid/dist': [/^\.\/(?!v4|native|rng|stringify|validate|regex)/],
  // Old functions that only say where to find them now.
  'expo-file-system/build': [/^\.\/legacyWarnings$/],
  // Ready-made animations. Only the keyboard's views use this package (lint refuses it in the app).
  'react-native-reanimated/src': [/\/screenTransition$/, /\/PerformanceMonitor$/, /\/jestUtils$/],
  'react-native-reanimated/src/layoutReanimation': [/^\.\/default/],
  // Views that app/platform/input/keyboard.tsx does not take.
  'react-native-keyboard-controller/src/components': [
    /\/KeyboardToolbar$/,
    /\/KeyboardChatScrollView$/,
    /\/KeyboardEffects$/,
  ],
  // All but the gestures and the views that watch for them.
  'react-native-gesture-handler/src': [
    /^\.\/components\/(?!GestureHandlerRootView)/,
    /^\.\/handlers\/\w+GestureHandler$/,
  ],
  'react-native-gesture-handler/src/v3': [/^\.\/components$/],
  // `Animated.FlatList` and `Animated.SectionList` (lint refuses them) bring the lists into a start.
  'react-native-web/dist/vendor/react-native/Animated': [
    /\/AnimatedFlatList$/,
    /\/AnimatedSectionList$/,
  ],
};

const folderInPackages = (file) =>
  dirname(file).replaceAll('\\', '/').split('/node_modules/').at(-1);

/** What has been left out so far, on each platform. */
const leftOut = new Set();

const resolveWithoutUnusedParts = (context, name, platform) => {
  const folder = folderInPackages(context.originModulePath);
  const part = unusedParts[folder]?.find((one) => one.test(name));
  if (part) {
    leftOut.add(`${platform} ${folder} ${part}`);
    return { type: 'empty' };
  }
  if (!name.startsWith('@sentry/')) return context.resolveRequest(context, name, platform);
  // Its packages would bring two more copies of its core: one for servers, and one in the older module format.
  const wanted = name === '@sentry/core' ? '@sentry/core/browser' : name;
  return context.resolveRequest({ ...context, isESMImport: true }, wanted, platform);
};

const packageOf = (folder) => /^(@[^/]+\/)?[^/]*/.exec(folder)[0];

/** Fails a build when a package has moved its files: the parts would come back, and nobody would notice. */
const checkUnusedParts = (files, platform) => {
  const packages = new Set(files.map((file) => packageOf(folderInPackages(file))));
  for (const [folder, parts] of Object.entries(unusedParts)) {
    const idle = parts.find((part) => !leftOut.has(`${platform} ${folder} ${part}`));
    if (idle && packages.has(packageOf(folder)))
      throw new Error(`unusedParts.js looks for ${idle} in ${folder}, which no longer imports it.`);
  }
};

module.exports = { checkUnusedParts, resolveWithoutUnusedParts };
