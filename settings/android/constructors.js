const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

const { packagesOn } = require('../sdks');

/**
 * A release leaves out what seems unused. The SDKs' libraries list the classes that they look up by name, and by the
 * newest build tools' reading of such a list a class stays without its constructor.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withConstructors = (app, settings) => {
  if (packagesOn(settings, 'android').length === 0) return app;
  return withGradleProperties(app, (step) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      step.modResults,
      'android.r8.strictFullModeForKeepRules',
      'false',
    );
    return step;
  });
};

module.exports = { withConstructors };
