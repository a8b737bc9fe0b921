const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withFinalizedMod, withInfoPlist } = require('expo/config-plugins');

const { en, ...translations } = require('../permissionTexts/microphone.json');

const reason = 'NSMicrophoneUsageDescription';

/**
 * Says what the microphone is for. Without that, an iPhone ends the app where somebody films for a field of a web page.
 * The translations are written straight into the project: as part of the config's `locales` they would also be in the
 * browser's bundle.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withMicrophone = (app) => {
  const explained = withInfoPlist(app, (step) => {
    step.modResults[reason] = en;
    return step;
  });
  return withFinalizedMod(explained, [
    'ios',
    (step) => {
      const { platformProjectRoot, projectName } = step.modRequest;
      const folder = join(platformProjectRoot, projectName, 'Supporting');
      for (const [language, text] of Object.entries(translations))
        appendFileSync(
          join(folder, `${language}.lproj/InfoPlist.strings`),
          `\n"${reason}" = "${text}";`,
        );
      return step;
    },
  ]);
};

module.exports = { withMicrophone };
