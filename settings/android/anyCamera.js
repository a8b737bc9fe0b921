const { withAndroidManifest } = require('expo/config-plugins');

const optional = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/**
 * By the camera's permission alone, Google Play takes it that the app needs one on the back that focuses by itself, and
 * offers it to none of the phones and tablets without.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withAnyCamera = (app) =>
  withAndroidManifest(app, (step) => {
    step.modResults.manifest['uses-feature'] = optional.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    return step;
  });

module.exports = { withAnyCamera };
