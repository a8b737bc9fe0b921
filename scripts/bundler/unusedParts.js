/**
 * The bundler takes in all that a package's index names. These are the imports that the app never
 * reaches, by the file that makes them; a name that is left out reads as undefined.
 */
const unusedParts = [
  // Screen recordings, and for web pages a feedback form and timings; other makers' feature flags.
  [
    /@sentry\/browser\/.*\/index\.js$/,
    /^@sentry\/(replay|feedback)|^\.\/(feedback|profiling|tracing\/browser|integrations\/(featureFlags|webVitals))/,
  ],
  // Tracing for servers.
  [
    /@sentry\/core\/build\/esm\/(index|browser)\.js$/,
    /^\.\/(tracing\/(?!spans)[\w-]+\/|integrations\/(mcp|supabase|express|http|postgres))/,
  ],
  // Other routers than ours.
  [/@sentry\/react\/build\/esm\/index\.js$/, /^\.\/\w+router/],
  // All but the three functions that app/core/validation/phoneNumber.ts calls.
  [
    /libphonenumber-js\/index\.js$/,
    /^\.\/(?!min\/exports\/(parsePhoneNumber|isSupportedCountry|getCountryCallingCode)\.js)/,
  ],
  // Ready-made animations. Only the keyboard's views use this package (lint refuses it in the app).
  [/react-native-reanimated\/src\/layoutReanimation\/index\.ts$/, /^\.\/default/],
  [/react-native-reanimated\/src\/index\.ts$/, /\/(screenTransition|PerformanceMonitor)$/],
  // Views that app/platform/input/keyboard.tsx does not take.
  [
    /keyboard-controller\/src\/components\/index\.ts$/,
    /\/Keyboard(Toolbar|ChatScrollView|Effects)$/,
  ],
  // All but the gestures and the views that watch for them.
  [
    /react-native-gesture-handler\/src\/index\.ts$/,
    /^\.\/(components\/(?!GestureHandlerRootView)|handlers\/\w+GestureHandler$)/,
  ],
  [/react-native-gesture-handler\/src\/v3\/index\.ts$/, /^\.\/components$/],
  // `Animated.FlatList` and `Animated.SectionList` (lint refuses them) bring the lists into a start.
  [/react-native-web\/.*\/Animated\.js$/, /\/Animated(Flat|Section)List$/],
];

const resolveWithoutUnusedParts = (context, name, platform) => {
  const file = context.originModulePath.replaceAll('\\', '/');
  if (unusedParts.some(([importer, part]) => importer.test(file) && part.test(name)))
    return { type: 'empty' };
  // Some of the crash reporter's files would get a second copy of its core, in the older module format.
  const asking = name.startsWith('@sentry/') ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(asking, name, platform);
};

module.exports = { resolveWithoutUnusedParts };
