const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withFinalizedMod, withInfoPlist } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');
const { en, ...translations } = require('../permissionTexts/microphone.json');

const reason = 'NSMicrophoneUsageDescription';

/**
 * Says what the microphone is for. Apple asks this of every app with an SDK that can record, even if it never does.
 * The translations are written straight into the project: as part of the config's `locales` they would also be in the
 * browser's bundle.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withMicrophone = (app, settings) => {
  const canRecord = ['messenger', 'bug-reports'].some((name) => hasSdk(settings, name, 'ios'));
  if (!canRecord) return app;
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
