const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withFinalizedMod, withInfoPlist } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');

/**
 * What people read where an iPhone asks them for what an SDK or a web page wants. Without the microphone's reason it
 * ends the app where somebody films for a field of a page.
 */
const reasons = [
  { name: 'NSMicrophoneUsageDescription', texts: require('../permissionTexts/microphone.json') },
  // Nobody is asked for it, as the app only feels how the phone is held. But expo-sensors could also count steps, and
  // the App Store takes no app that could and gives no reason.
  { name: 'NSMotionUsageDescription', texts: require('../permissionTexts/motion.json') },
  {
    name: 'NSUserTrackingUsageDescription',
    texts: require('../permissionTexts/tracking.json'),
    service: 'attribution',
  },
];

const withReason = (app, { name, texts }) => {
  const explained = withInfoPlist(app, (step) => {
    step.modResults[name] = texts.en;
    return step;
  });
  return withFinalizedMod(explained, [
    'ios',
    (step) => {
      const { platformProjectRoot, projectName } = step.modRequest;
      const folder = join(platformProjectRoot, projectName, 'Supporting');
      for (const [language, text] of Object.entries(texts))
        appendFileSync(
          join(folder, `${language}.lproj/InfoPlist.strings`),
          `\n"${name}" = "${text}";`,
        );
      return step;
    },
  ]);
};

/**
 * Gives the reasons that a build needs, and no others. The translations are written straight into the project: as part
 * of the config's `locales` they would also be in the browser's bundle.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withReasons = (app, settings) =>
  reasons
    .filter(({ service }) => !service || hasSdk(settings, service, 'ios'))
    .reduce(withReason, app);

module.exports = { withReasons };
