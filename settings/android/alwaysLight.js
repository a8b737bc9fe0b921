const { withMainApplication } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');

const stayLight = `\
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`;

/**
 * `userInterfaceStyle` holds only once the activity has its window: in a dark phone that is dark grey until
 * the app is drawn, and stays so behind the buttons at the bottom.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withLightFromStart = (app) =>
  withMainApplication(app, (step) =>
    insertCode(step, 'always-light', stayLight, /loadReactNative\(this\)/),
  );

module.exports = { withLightFromStart };
