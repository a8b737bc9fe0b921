const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * On tablets and unfolded phones, Android 16 turns each app with the screen that doesn't ask it to be left upright.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withUprightTablets = (app) =>
  withAndroidManifest(app, (step) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return step;
  });

module.exports = { withUprightTablets };
