const { withPodfile } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');

const packages = 'use_expo_modules!';

/**
 * The iPhone's app holds the package that asks whether it may track only where something in it would. The App Store
 * turns down an app that could ask and never does.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withTrackingQuestion = (app, settings) => {
  if (hasSdk(settings, 'attribution', 'ios')) return app;
  return withPodfile(app, (step) => {
    const { contents } = step.modResults;
    if (!contents.includes(packages)) throw new Error(`The Podfile has no "${packages}".`);
    const chosen = `${packages}(exclude: ['expo-tracking-transparency'])`;
    step.modResults.contents = contents.replace(packages, chosen);
    return step;
  });
};

module.exports = { withTrackingQuestion };
