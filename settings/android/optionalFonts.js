const { withMainApplication } = require('expo/config-plugins');

/**
 * Android 7 copies each font into the phone's storage before it can read it. Where that is full, the app would end at
 * every start: now it has the phone's own font.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withOptionalFonts = (app) =>
  withMainApplication(app, (step) => {
    step.modResults.contents = step.modResults.contents.replace(
      /ReactFontManager\.getInstance\(\)\.addCustomFont\(.+\)/g,
      'runCatching { $& }',
    );
    return step;
  });

module.exports = { withOptionalFonts };
