const { withSettingsGradle } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');
const { hasSdk } = require('../sdks');

/**
 * Leaves out the package that hears of screenshots where the build has no bug reports: with it, Android tells people
 * at each screenshot that the app has detected it.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withScreenshotsUnheard = (app, settings) => {
  if (settings.STAND_INS_URL || hasSdk(settings, 'bug-reports', 'android')) return app;
  const exclude = "expoAutolinking.exclude = ['expo-screen-capture']";
  return withSettingsGradle(app, (step) =>
    insertCode(step, 'screenshots', exclude, /^expoAutolinking\.useExpoModules\(\)/),
  );
};

module.exports = { withScreenshotsUnheard };
