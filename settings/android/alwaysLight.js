const { AndroidConfig, withAndroidStyles, withMainApplication } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');

const stayLight = `\
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`;

/**
 * Android 10 and 11 keep the splash screen's wish for bars without contrast, by which the phone's own three buttons
 * stay white on the app's white pages.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withVisibleButtons = (app) =>
  withAndroidStyles(app, (step) => {
    step.modResults = AndroidConfig.Styles.assignStylesValue(step.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:enforceNavigationBarContrast',
      targetApi: '29',
      value: 'true',
    });
    return step;
  });

/**
 * `userInterfaceStyle` holds only once the activity has its window: in a dark phone that is dark grey until
 * the app is drawn, and stays so behind the buttons at the bottom.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withLightFromStart = (app) =>
  withMainApplication(withVisibleButtons(app), (step) =>
    insertCode(step, 'always-light', stayLight, /loadReactNative\(this\)/),
  );

module.exports = { withLightFromStart };
