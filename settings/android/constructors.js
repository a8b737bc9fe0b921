const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

/**
 * A release leaves out what seems unused. Libraries list the classes that they look up by name, and by the newest build
 * tools' reading of such a list a class stays without its constructor.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withConstructors = (app) =>
  withGradleProperties(app, (step) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      step.modResults,
      'android.r8.strictFullModeForKeepRules',
      'false',
    );
    return step;
  });

module.exports = { withConstructors };
