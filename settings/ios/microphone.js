const { withInfoPlist } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');
const reasons = require('../permissionTexts/microphone.json');

/**
 * Says what the microphone is for, where the app is built with an SDK that can record: Apple refuses it otherwise,
 * also where nothing ever records.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withMicrophone = (app, settings) => {
  const canRecord = ['messenger', 'bug-reports'].some((name) => hasSdk(settings, name, 'ios'));
  if (!canRecord) return app;
  const withReason = ([language, file]) => {
    const { ios, ...texts } = require(`../../${file}`);
    return [
      language,
      { ...texts, ios: { ...ios, NSMicrophoneUsageDescription: reasons[language] } },
    ];
  };
  const locales = Object.fromEntries(Object.entries(app.locales).map(withReason));
  // Here, and not in the app's own list: the packages that go without the microphone delete it there.
  return withInfoPlist({ ...app, locales }, (step) => {
    step.modResults.NSMicrophoneUsageDescription = reasons.en;
    return step;
  });
};

module.exports = { withMicrophone };
