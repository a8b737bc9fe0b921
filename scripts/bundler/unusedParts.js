/**
 * The bundler takes in all that a package's index names. These are the imports that the app never
 * reaches, by the file that makes them; a name that is left out reads as undefined.
 */
const unusedParts = [
  // Screen recordings, and a feedback form for web pages.
  [/@sentry\/browser\/.*\/index\.js$/, /^@sentry-internal\/(replay|feedback)|^\.\/feedback/],
  // Tracing for servers.
  [
    /@sentry\/core\/build\/esm\/index\.js$/,
    /^\.\/(tracing\/[\w-]+\/|integrations\/(mcp|supabase))/,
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
  [/keyboard-controller\/src\/components\/index\.ts$/, /\/Keyboard(Toolbar|ChatScrollView)$/],
  // `Animated.FlatList` and `Animated.SectionList` (lint refuses them) bring the lists into a start.
  [/react-native-web\/.*\/Animated\.js$/, /\/Animated(Flat|Section)List$/],
];

const resolveWithoutUnusedParts = (context, name, platform) => {
  const file = context.originModulePath.replaceAll('\\', '/');
  if (unusedParts.some(([importer, part]) => importer.test(file) && part.test(name)))
    return { type: 'empty' };
  // Some of the crash reporter's files would get a second copy of its core, in the older module format.
  const asking = name === '@sentry/core' ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(asking, name, platform);
};

module.exports = { resolveWithoutUnusedParts };
